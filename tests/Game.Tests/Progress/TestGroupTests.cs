/*
 * Checks what an AbTestGroup changes when ApplyAbTestGroup applies it to a configuration. The
 * tests work on a marked copy from CopyOf and compare it with the loaded asset, which has to stay
 * as it was. The loader is passed along because some values reach beyond the configuration: to the
 * saved energy, the missions and the blocks of a site. The last test shows how missions nested in
 * a server's text become assets, which can be taken out of the groups and put back.
 */
using System.Reflection;
using System.Text;

namespace Game.Tests;

public sealed class TestGroupTests
{
    /// <summary>
    /// RuntimeVersion sets the copy apart from the loaded asset, on which ApplyAbTestGroup changes
    /// no value.
    /// </summary>
    private static GeneralConfigsAsset CopyOf(GeneralConfigsAsset configs)
    {
        GeneralConfigsAsset copy = (GeneralConfigsAsset)configs.Copy();
        copy.RuntimeVersion = true;
        return copy;
    }

    [Fact]
    public void Values_go_into_a_copy_and_factors_never_add_up()
    {
        using LoadedConfig game = new();
        game.Configs.BasicRunnerSettings.MovementSpeed = 10;
        game.Configs.ObjectRandomizeColorPalette = [Color.Black];
        game.Configs.shop.SpecialOffers = [new() { shopID = "old" }];
        // The group mixes entries that fit with ones that do not. There is one offer and one
        // color, so the indexes 1, 5 and -1 point outside and must be skipped, as must the type
        // MAX. The second entry for TightEnergy turns the flag off again.
        AbTestGroup group = new()
        {
            floats =
            [
                new() { type = AbTestFloatType.MovementSpeedMult_Basic, value = 1.5f },
                new() { type = AbTestFloatType.MovementSpeedMultEverything, value = 2 },
                new() { type = AbTestFloatType.MAX, value = 9 },
            ],
            ints =
            [
                new() { type = AbTestIntType.SetOfferAvailable, value = 0 }, new() { type = AbTestIntType.SetOfferAvailable, value = 1 },
                new() { type = AbTestIntType.SetOfferUnAvailable, value = -1 },
            ],
            colors =
            [
                new() { type = AbTestColorType.ObjectRandomizeColorPalette, value = new Color32(255, 0, 0, 255) },
                new() { type = AbTestColorType.ObjectRandomizeColorPalette, index = 5 },
            ],
            flags =
            [
                new() { flag = GeneralConfigFlags.TightEnergy, enable = true }, new() { flag = GeneralConfigFlags.TightEnergy },
                new() { flag = GeneralConfigFlags.SpeedPerStar, enable = true },
            ],
            shop = [new() { index = -1 }, new() { index = 1 }, new() { productType = ShopProductList.ShopItems }],
        };

        // The second round starts from a fresh copy. If the first had written through to objects
        // shared with the source, the speed would now be 40.
        for (int i = 0; i < 2; i++)
        {
            GeneralConfigsAsset copy = CopyOf(game.Configs);
            copy.ApplyAbTestGroup(group, game.Loader);
            // Each factor is applied to the delivered speed of 10 and not to the result of the one
            // before: 1.5 gives 15, then 2 gives 20 and not 30. The wall run's speed shows that
            // the factor for everything reaches the other modes too.
            Assert.Equal((20f, 80f), (copy.BasicRunnerSettings.MovementSpeed, copy.WallRunSettings.MaxMovementSpeed));
            Assert.Equal((true, GeneralConfigFlags.SpeedPerStar), (copy.AbTestApplied, copy.BooleanFlags));
            Assert.Equal(1, copy.ObjectRandomizeColorPalette[0].R);
            Assert.Equal(("old", IAPAvailability.Available), (copy.shop.SpecialOffers[0].shopID, copy.shop.SpecialOffers[0].availability));
        }
        // This asset lacks the mark of a runtime copy, so the same group leaves its speed, flags
        // and offers alone.
        game.Configs.ApplyAbTestGroup(group, game.Loader);
        Assert.Equal((10f, GeneralConfigFlags.None), (game.Configs.BasicRunnerSettings.MovementSpeed, game.Configs.BooleanFlags));
        Assert.Equal(IAPAvailability.UnAvailable, game.Configs.shop.SpecialOffers[0].availability);
    }

    /// <summary>Where the value of a group has another name than the field that it changes.</summary>
    private static readonly Dictionary<string, string> Fields = new()
    {
        ["ChestTimerHours"] = "ChestTimerInHours", ["MaxBlocksAvailableInList"] = "maxBlocksInAvailableList",
        ["SetAllCharacterPrices"] = "allCharacterOverridePrice", ["MissionEnergyInitialAmount"] = "MissionEnergyStartValue",
    };

    [Fact]
    public void Each_value_reaches_the_field_that_it_names_and_no_other()
    {
        using LoadedConfig game = new();
        // Taken once from the untouched asset. Each type is then tried on a copy of its own, so
        // changes cannot mix.
        Dictionary<string, double> before = Numbers(game.Configs);
        // The types for availability are left out: they set an enum in a shop list, which Numbers
        // does not collect.
        for (AbTestIntType type = AbTestIntType.None + 1; type < AbTestIntType.MAX; type++)
            if (type is < AbTestIntType.SetOfferUnAvailable or > AbTestIntType.SetSubscriptionAvailable)
                Expect(type.ToString(), new AbTestGroup { ints = [new() { type = type, value = 7777 }] });
        // A factor for everything changes several fields at once and could not pass the check for
        // a single one.
        for (AbTestFloatType type = AbTestFloatType.None + 1; type < AbTestFloatType.MAX; type++)
            if (!type.ToString().EndsWith("Everything", StringComparison.Ordinal))
                Expect(type.ToString(), new AbTestGroup { floats = [new() { type = type, value = 7777 }] });

        void Expect(string name, AbTestGroup group)
        {
            GeneralConfigsAsset copy = CopyOf(game.Configs);
            copy.ApplyAbTestGroup(group, game.Loader);
            // Single fails when the value reaches no field as well as when it reaches two. The
            // last part of the path is the field's own name.
            string changed = Assert.Single(Numbers(copy), field => field.Value != before[field.Key]).Key, field = changed.Split('.')[^1];
            // MovementSpeedMult_Basic splits into a speed and a mode: the path has to start with
            // Basic and end in MovementSpeed. If the first part ends in Max, MaxMovementSpeed is
            // expected instead.
            if (name.Split('_') is [var speed, var mode])
            {
                Assert.StartsWith(mode, changed);
                Assert.Equal(speed.EndsWith("Max", StringComparison.Ordinal) ? "MaxMovementSpeed" : "MovementSpeed", field);
            }
            else Assert.EndsWith(field, Fields.GetValueOrDefault(name, name), StringComparison.OrdinalIgnoreCase);
        }
    }

    /// <summary>All stored numbers of an object and of its parts, by their paths.</summary>
    private static Dictionary<string, double> Numbers(object of, string path = "")
    {
        Dictionary<string, double> numbers = [];
        foreach (FieldInfo field in of.GetType().GetFields().Where(field => !field.IsStatic && !field.IsDefined(typeof(NotStoredAttribute))))
        {
            // A number is stored under its path, such as BasicRunnerSettings.MovementSpeed. The
            // search goes down only into objects of the game's own assembly and leaves out enums,
            // arrays and engine objects, so it does not wander into other assets. A number inside
            // an array is therefore not seen.
            object? value = field.GetValue(of);
            if (value is int or long or float) numbers[path + field.Name] = Convert.ToDouble(value, CultureInfo.InvariantCulture);
            else if (value is not (null or Enum or EngineObject or Array) && field.FieldType.Assembly == typeof(ResLoad).Assembly)
                foreach ((string name, double number) in Numbers(value, path + field.Name + ".")) numbers[name] = number;
        }
        return numbers;
    }

    [Theory]
    [InlineData(0, 3)]
    [InlineData(4, 5)]
    public void The_first_energy_reaches_only_players_who_have_not_run_yet(int runs, int energy)
    {
        using LoadedConfig game = new();
        // The player holds 5. Without a run the group's 3 replaces it; after 4 runs the 5 stays,
        // though the start value in the configuration changes in both cases.
        game.Saved.setInt(SaveItemId.Mission_Energy, 5);
        game.Saved.setStat(StatId.CountRuns, runs);
        GeneralConfigsAsset copy = CopyOf(game.Configs);
        AbTestGroup group = new() { ints = [new() { type = AbTestIntType.MissionEnergyInitialAmount, value = 3 }] };
        copy.ApplyAbTestGroup(group, game.Loader);
        Assert.Equal((3, energy), (copy.MissionEnergyStartValue, game.Saved.getInt(SaveItemId.Mission_Energy)));
    }

    [Fact]
    public void Missions_take_tasks_and_rewards_from_other_places_and_keep_their_targets()
    {
        using LoadedConfig game = new();
        // Goal, target and reward carry the same number, so each part of a result tells from which
        // mission it came.
        static Mission Mission(int number) => new()
        {
            MissionGoal = (MissionGoal)number, targetMax = [number],
            MissionRewards = [new() { TargetRewards = [new() { RewardValue = number }] }],
        };
        MissionsAsset own = game.Loader.missionsAssetOriginal = new MissionsAsset { Missions = [Mission(0), Mission(1), Mission(2)] };
        CopyOf(game.Configs).ApplyAbTestGroup(new AbTestGroup
        {
            missionIndexes = new()
            {
                missionIndexes =
                    [new() { goalIndex = 2, rewardIndex = 1 }, new() { goalIndex = 2, rewardIndex = 9 }, new() { goalIndex = 3 }, new()],
            },
        }, game.Loader);

        // Each entry changes the mission at its own position. The first takes goal 2 and reward 1
        // and keeps target 0. The second keeps its own reward, as there is no mission 9, and the
        // third stays whole, as there is no mission 3. The fourth has no mission to change.
        Assert.Equal([(2, 0, 1), (2, 1, 1), (2, 2, 2)], game.Loader.missionsAsset.Missions
            .Select(mission => ((int)mission.MissionGoal, mission.targetMax[0], mission.MissionRewards[0].TargetRewards[0].RewardValue)));
        // The exchange happens in other mission objects, so the original list can serve again for
        // the next group.
        Assert.Equal(0, (int)own.Missions[0].MissionGoal);
    }

    [Fact]
    public void Blocks_are_replaced_and_the_designers_own_are_kept_once()
    {
        using LoadedConfig game = new();
        BlockInfo own = new(), first = new(), second = new();
        SiteTemplate site = game.Loader.SiteTemplates[2] = new SiteTemplate { LevelBlockInfo = own };
        CopyOf(game.Configs).ApplyAbTestGroup(new AbTestGroup
        {
            blockOverrides =
            [
                new() { site = (Site)2, levelBlocks = first }, new() { site = (Site)2, levelBlocks = second },
                new() { site = Site.None, levelBlocks = first }, new() { site = (Site)3, levelBlocks = first },
            ],
        }, game.Loader);
        // The later of two entries for a site wins. The original must still be the designer's own
        // and not the first replacement, or it could not be brought back. Site.None and site 3,
        // for which no template is set up here, are passed over.
        Assert.Same(second, site.LevelBlockInfo);
        Assert.Same(own, site.LevelBlockInfoOriginal);
    }

    [Fact]
    public void Missions_inside_of_a_servers_text_become_assets_and_a_broken_one_leaves_the_rest()
    {
        using LoadedConfig game = new();
        // Writes a text as the decimal numbers of its bytes, the form in which a group carries its
        // missions. The second group below gets a text that is cut off.
        static string Bytes(string text) => string.Join(',', Encoding.UTF8.GetBytes(text));
        Json.Overwrite(game.Configs, $$"""
            { "AbTestGroups": [
              { "missionAssetBytes": { "array": [{{Bytes("""{ "Missions": [{ "targetMax": [7] }] }""")}}] } },
              { "missionAssetBytes": { "array": [{{Bytes("""{ "Missions": [""")}}] }, "groupName": "rest" }] }
            """);
        // This step turns the bytes of each group into its missionsAsset.
        game.Configs.AfterDeserialize(null);

        AbTestGroup[] groups = game.Configs.AbTestGroups;
        Assert.Equal(7, groups[0].missionsAsset!.Missions[0].targetMax[0]);
        // The unreadable missions leave no asset and no bytes, but the group's other values, here
        // its name, are kept.
        Assert.Equal((null, 0, "rest"), (groups[1].missionsAsset, groups[1].missionAssetBytes.array.Length, groups[1].groupName));
        MissionsAsset missions = groups[0].missionsAsset!;
        // Collecting takes the assets out of the groups, so its result has to be kept until
        // RestoreNestedAssets puts the same objects back.
        object collected = game.Configs.CollectNestedAssets();
        Assert.Null(groups[0].missionsAsset);
        game.Configs.RestoreNestedAssets(collected);
        Assert.Same(missions, groups[0].missionsAsset);
    }
}
