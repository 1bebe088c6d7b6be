/*
 * Checks lookups in small content tables: paths of places, tutorial counters, mission targets, and
 * what comes back for an index or a type without an entry. Each test fills an asset by hand with
 * just the entries it needs and asks it directly. Only the paths need a LoadedConfig, because
 * their methods are static and the table has to be set on the loader first.
 */
namespace Game.Tests;

public sealed class SmallAssetTests
{
    [Fact]
    public void Templates_of_places_are_counted_from_01()
    {
        using LoadedConfig game = new();
        // The theme of a place becomes a folder of the path: MiniScene_MiniTown lies under
        // MiniScene, while Site.None ends up with Mountains and no folder for a site.
        SiteInfo[] sites = [new() { Theme = Theme.Mountains }, new() { Theme = Theme.MiniScene }];
        game.Loader.themeInfoAsset = new ThemeInfoAsset { SiteInfos = sites };
        // Callers count from 0 and the names from 1, with at least two digits: 8 becomes 09, 9
        // becomes 10, and 99 becomes 100 without being cut.
        Assert.Equal("Prefabs/LaneParts/MiniScene_MiniTown/09", ThemeInfoAsset.GetLanePartPath(Site.MiniScene_MiniTown, 8));
        Assert.Equal("Prefabs/LaneParts/MiniScene_MiniTown/10", ThemeInfoAsset.GetLanePartPath(Site.MiniScene_MiniTown, 9));
        Assert.Equal("Prefabs/LaneParts/MiniScene_MiniTown/100", ThemeInfoAsset.GetLanePartPath(Site.MiniScene_MiniTown, 99));
        Assert.Equal("Prefabs/Terrains/MiniScene/MiniScene_MiniTown/01", ThemeInfoAsset.GetTerrainPath(Site.MiniScene_MiniTown, 0));
        Assert.Equal("Prefabs/Terrains/Mountains/01", ThemeInfoAsset.GetTerrainPath(Site.None, 0));
        Assert.Equal("Prefabs/LaneObjects/Props/MiniScene/Prop_Car",
            ThemeInfoAsset.GetPropPath(Site.MiniScene_MiniTown, LaneObjectType.Prop_Car));
    }

    [Fact]
    public void A_tutorial_counts_every_state_that_waits_for_the_trigger()
    {
        // Two states of tutorial 1 share the trigger and need 2 and 1 calls. The third has the
        // same trigger under tutorial 2 and shows that the id is compared too.
        const GlobalType swipe = GlobalType.WaitForSwipeUpTrigger;
        TutorialAsset asset = new()
        {
            tutorialStates =
            [
                new() { tutorialId = 1, triggerType = swipe, requiredCount = 2, stepId = 1 },
                new() { tutorialId = 1, triggerType = swipe, requiredCount = 1, stepId = 2 },
                new() { tutorialId = 2, triggerType = swipe },
            ],
        };
        asset.CountTrigger(1, swipe);
        // One call completes only the state that needs 1, yet FindState still gives the state of
        // step 1, which stands first.
        Assert.Equal((1, 1), (asset.CountCompletedStates(1, swipe), asset.FindState(1, swipe).stepId));
        Assert.Equal(0, asset.tutorialStates[2].triggerCount);
        asset.CountTrigger(1, swipe);
        Assert.Equal(2, asset.CountCompletedStates(1, swipe));
        asset.ResetTriggerCounts();
        // Tutorial 3 has no states, and the search still gives something whose requiredCount can
        // be read as 0.
        Assert.Equal((0, 0), (asset.CountCompletedStates(1, swipe), asset.FindState(3, swipe).requiredCount));
    }

    /// <summary>
    /// The completion is the index of the current target: 1 gives KITE and 20. With 3 it lies one
    /// past the last index, 2, and has to be held there. The minimum speeds are not set by the
    /// test, so they come from the mission's own defaults.
    /// </summary>
    [Theory]
    [InlineData(0, "SUN", 10, 1)]
    [InlineData(1, "KITE", 20, 2)]
    [InlineData(3, "CLOUD", 30, 3)]
    public void A_mission_with_all_its_stars_keeps_the_values_of_the_last(int completion, string word, int target, int minSpeed)
    {
        Mission mission = new()
        {
            targetMax = [10, 20, 30], TargetString1 = "SUN", TargetString2 = "KITE", TargetString3 = "CLOUD", completion = completion,
        };
        Assert.Equal((word, target), (mission.GetCurrentTargetString(), mission.GetDisplayTarget()));
        Assert.Equal(minSpeed, mission.GetMinSpeed(completion));
    }

    [Fact]
    public void Tables_answer_beyond_their_ends()
    {
        GeneralConfigsAsset configs = new()
        {
            DefaultSpawnGroupSettings = [new(), new() { PowerupSpawnDistance = 7 }], BooleanFlags = (GeneralConfigFlags)96,
        };
        // Type 2 finds the entry at index 1, since None has no place in the table. Type 3 lies
        // behind the end and None before the start, and both give null instead of throwing.
        Assert.Equal(7, configs.GetSpawnGroupSettings((PowerupSpawnGroupType)2)!.PowerupSpawnDistance);
        Assert.Null(configs.GetSpawnGroupSettings((PowerupSpawnGroupType)3));
        Assert.Null(configs.GetSpawnGroupSettings(PowerupSpawnGroupType.None));
        Assert.True(configs.IsFlagEnabled((GeneralConfigFlags)96));
        // 160 is 128 + 32 and shares the bit 32 with the 96 that is set. One common bit is not
        // enough; all bits asked for must be there.
        Assert.False(configs.IsFlagEnabled((GeneralConfigFlags)160));
        Assert.Equal(-1, configs.GetSpecialOfferIndexByFlag(SaveFlagId.Offer_KeepRunning_Bought));

        MissionsInfoAsset infos = new() { infos = [new() { MissionType = MissionType.Run }] };
        // The single entry has index 0, so goal 1 is just behind the table and goal -1 just before
        // it.
        Assert.Equal((MissionType.None, ""), (infos.GetMissionType((MissionGoal)1), infos.GetObjectiveText((MissionGoal)1)));
        Assert.Equal(LaneObjectType.None, infos.GetTargetLaneObject((MissionGoal)(-1)));

        const StuntVehicleType scooter = StuntVehicleType.Scooter;
        CharacterModelAsset model = new()
        {
            stuntClipOverrides =
                [new() { vehicleType = scooter, stuntTriggers = ["Spin"] }, new() { vehicleType = scooter, stuntTriggers = ["A", "B"] }],
        };
        // The first override for a vehicle decides alone. Trigger 1 is missing there, and the
        // answer is empty rather than the "B" of the second override.
        Assert.Equal(("Spin", ""), (model.GetStuntTrigger(scooter, 0), model.GetStuntTrigger(scooter, 1)));
        Assert.Equal("", model.GetStuntTrigger(StuntVehicleType.None, 0));
    }
}
