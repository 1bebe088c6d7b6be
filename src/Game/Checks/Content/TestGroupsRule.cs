/*
 * Runs Look over the three lists of test groups in each GeneralConfigsAsset. Look first judges a
 * list as a whole by its sum, then each group by its percentage, colours and missions. Each list
 * has its own sum; they are not added together.
 */
namespace Game;

/// <summary>Test groups that would take players by mistake or write beside the configuration.</summary>
public sealed class TestGroupsRule : IContentCheck
{
    public string Code => "C014";

    public void Check(ContentCheck check)
    {
        foreach (GeneralConfigsAsset configs in check.All<GeneralConfigsAsset>())
        {
            Look(nameof(configs.AbTestGroups), configs.AbTestGroups);
            Look(nameof(configs.AbTestGroupsAndroid), configs.AbTestGroupsAndroid);
            Look(nameof(configs.AbTestGroupsIos), configs.AbTestGroupsIos);

            void Look(string list, AbTestGroup[] groups)
            {
                // Shares of 50, 30 and 20 make 100 and pass; 50, 40 and 20 make 110 and are
                // reported once, for the list.
                if (groups.Sum(group => group.percentageOfUsers) > 100)
                    check.Error(this, configs, list, "together the groups want more than all players: the last ones go short");
                for (int i = 0; i < groups.Length; i++)
                {
                    string place = Place.Of(list, i);
                    // This asks whether the field was written at all, which the loaded number
                    // cannot tell.
                    if (!check.IsWritten(configs, place, nameof(AbTestGroup.percentageOfUsers)))
                        check.Error(this, configs, place, "say the percentageOfUsers: without it half of all players are in this group");
                    // The cast turns a negative index into a huge one, so a single comparison
                    // guards both ends: with 8 colours, 0 to 7 pass, while 8 and -1 do not.
                    if (groups[i].colors.Any(color => (uint)color.index >= (uint)configs.ObjectRandomizeColorPalette.Length))
                        check.Error(this, configs, place + ".colors", "there is no colour of this index in ObjectRandomizeColorPalette");
                    if (groups[i].missionIndexes.missionIndexes.Any(mission => mission.goalIndex < 0 || mission.rewardIndex < 0))
                        check.Error(this, configs, place + ".missionIndexes", "missions are counted from 0");
                }
            }
        }
    }
}
