/*
 * Looks at each CollectableCreator twice over: its group number must lie from 1 to 9, and its
 * lists must name each mission type. The two tests are independent, so one creator can bring
 * several errors.
 */
namespace Game;

/// <summary>Every kind of run finds something, or nothing on purpose, in the places for power-ups.</summary>
public sealed class CollectableCreatorsRule : IContentCheck
{
    public string Code => "C047";

    public void Check(ContentCheck check)
    {
        foreach (CollectableCreator creator in check.All<CollectableCreator>())
        {
            if ((int)creator.PowerupSpawnGroup is < 1 or > 9)
                check.Error(this, creator, nameof(creator.PowerupSpawnGroup), "a place for power-ups belongs to a group from 1 to 9");
            // COUNT needs no list. Only the MissionType of a list is compared, so an empty list
            // passes, and each missing mission is reported by itself.
            foreach (MissionType mission in Enum.GetValues<MissionType>())
                if (mission != MissionType.COUNT && !creator.Collectables.Any(list => list.MissionType == mission))
                    check.Error(this, creator, nameof(creator.Collectables), "there is no list for " + mission + ", not even an empty one");
        }
    }
}
