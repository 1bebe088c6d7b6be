/*
 * Chooses the player's test group, puts the matching configuration in force and passes its values
 * on. ApplyAbTests can run repeatedly: it goes back to the original assets and blocks, then keeps
 * the original configuration or tunes a copy of it. ApplyGeneralConfigValues has to follow, since
 * it reads GeneralConfigs and hands its values to characters, sites and input before the missions
 * are loaded.
 */
namespace Game;

// Which configuration this player gets, and what follows from it.
public sealed partial class ResLoad
{
    /// <summary>Gives the player the values of his test group, anew each time, so that those of two groups never add up.</summary>
    public void ApplyAbTests()
    {
        AbTestGroup[] groups = GeneralConfigs.GetPlatformAbTestGroups();
        // A forced −1 means no group and stands; only null leads to the player's own id. The cast
        // keeps a negative id from giving a negative bucket.
        int chosen = ForcedGroup(groups.Length) ?? FindGroup(groups, (ulong)MainBase.UserDataInstance.getLong(SaveStringId.PluginUserId2));
        string text = App.Version + (GeneralConfigs.ConfigVersionName.Length > 0 ? "." + GeneralConfigs.ConfigVersionName : "");
        // Noted only while still empty and before anything is replaced, because on later calls the
        // fields may hold tuned versions.
        if (missionsAssetOriginal == null) missionsAssetOriginal = missionsAsset;
        if (GeneralConfigsOriginal == null) GeneralConfigsOriginal = GeneralConfigs;
        RestoreBlocks();
        missionsAsset = missionsAssetOriginal;
        if (chosen < 0)
        {
            if (groups.Length > 0) text += " control";
            GeneralConfigs = GeneralConfigsOriginal;
        }
        else
        {
            AbTestGroup group = groups[chosen];
            GeneralConfigs = (GeneralConfigsAsset)GeneralConfigsOriginal.Copy();
            GeneralConfigs.RuntimeVersion = true;
            GeneralConfigs.ApplyAbTestGroup(group, this);
            text += " " + (group.groupName.Length > 0 ? group.groupName : "group" + ByteOrderUtil.IntToText(chosen));
        }
        ApplyGeneralConfigValues();
        TellTuned(text);
    }

    public override void ApplyGeneralConfigValues()
    {
        if (GeneralConfigs == null) return;
        foreach (ref readonly CharacterInfo character in (characterInfoAsset.Live()?.Characters).AsSpan())
            foreach (ref Stunt stunt in character.Stunts.AsSpan())
                stunt.StuntLevels = GeneralConfigs.FindStuntLevels(stunt.StuntType);
        SiteValue[] sites = GeneralConfigs.siteValues.sites;
        // Template 0 has no entry, so template i takes entry i − 1. With 4 templates and 2
        // entries, templates 1 and 2 are set and 3 keeps its weights.
        for (int i = 1; i < SiteTemplates.Length && i <= sites.Length; i++)
        {
            if (SiteTemplates[i].Live() is not SiteTemplate site) continue;
            site.WeightPickByRandom = sites[i - 1].WeightPickByRandom;
            site.WeightOptionalTransition = sites[i - 1].WeightOptionalTransition;
            site.WeightForcedTransition = sites[i - 1].WeightForcedTransition;
        }
        if (MainBase.DummyEventSystemInstance.Live() is EventSystem events)
            events.DragThreshold = GeneralConfigs.swipeSettings.UiPixelDragThreshold;
        if (DataHandler.instance.Live() is not DataHandler data) return;
        data.loadMissions();
        data.SafetyCheckMissionUnlocks();
        data.SafetyCheckStuntUnlocks();
    }

    public LaneObjectType GetCurrentMissionTargetType() => missionsInfoAsset.GetTargetLaneObject(SlowMotionController.CurrentMissionGoal);

    /// <summary>Names the configuration to the reports, and has the runner read it.</summary>
    private static partial void TellTuned(string configuration);

    /// <summary>Each group takes its share of a hundred buckets. −1 for the players that are in none.</summary>
    private static int FindGroup(AbTestGroup[] groups, ulong userId)
    {
        // The end grows with each group asked, so the search must go in order. With shares of 10
        // and 20, bucket 10 fails 10 < 10, then passes 10 < 30 and gets group 1; buckets from 30
        // on get −1.
        int bucket = (int)(userId % 100), end = 0;
        return Array.FindIndex(groups, group => bucket < (end += group.percentageOfUsers));
    }

    /// <summary>The group that the debug window asks for: 0 for none, else its number.</summary>
    private static int? ForcedGroup(int count)
    {
        // No window, no button or a negative number leaves the choice to the player's id.
        if (DebugWindow.instance.Live()?.DebugButton_ForceAbTest is not { customInt: >= 0 } button) return null;
        // The limited number is written back to the button: with 2 groups, 5 becomes 2, which is
        // index 1.
        button.customInt = Math.Min(button.customInt, count);
        return button.customInt - 1;
    }

    private void RestoreBlocks()
    {
        foreach (SiteTemplate? site in SiteTemplates)
        {
            if (site == null || site.LevelBlockInfoOriginal == null && site.TransitionBlocksOriginal == null) continue;
            if (site.LevelBlockInfoOriginal != null) site.LevelBlockInfo = site.LevelBlockInfoOriginal;
            if (site.TransitionBlocksOriginal != null) site.TransitionBlocks = site.TransitionBlocksOriginal;
            site.LevelBlockInfoOriginal = site.TransitionBlocksOriginal = null;
            // Comes after both lists are back, so that the indexes describe the restored blocks
            // and not the replaced ones.
            site.BuildBlockIndexes();
        }
    }
}
