/*
 * Checks how the loader's assets are replaced, first by data from a server and then by the group a
 * player belongs to. Override and OverrideConfigs hand a text to OverrideAsset, which takes it or
 * leaves the present asset in use. Apply stores the player's number and calls ApplyAbTests, which
 * puts a changed copy of the configuration in use. Several tests do this repeatedly, because the
 * delivered asset has to remain the measure and the way back.
 */
using System.Text;

namespace Game.Tests;

/// <summary>Data that takes the place of what was delivered.</summary>
public sealed class TuningTests : IDisposable
{
    private readonly LoaderHost game = new();
    /// <summary>
    /// Its userData carries the number by which ApplyAbTests chooses a group.
    /// </summary>
    private readonly DataHandler data = new Node("Data").Add<DataHandler>();

    public void Dispose() => game.Dispose();

    private void Override(string field, short version, string text) =>
        game.Loader.OverrideAsset(field, version, Encoding.UTF8.GetBytes(text));

    /// <summary>
    /// 11 is the version that the loader accepts for GeneralConfigs; the cases below show 10 and 12
    /// refused.
    /// </summary>
    private void OverrideConfigs(string values, short version = 11) =>
        game.Loader.OverrideAsset("GeneralConfigs", version, ServerText.Configs(values));

    /// <summary>
    /// Changed has to be above that of the delivered asset: 4 is taken and 3 is not. A text that
    /// breaks off or is empty leaves the delivered asset, whose version name is empty.
    /// </summary>
    [Theory]
    [InlineData(11, """ "Changed": 4, "ConfigVersionName": "new", """, "new")]
    [InlineData(11, """ "Changed": 3, "ConfigVersionName": "new", """, "")]
    [InlineData(10, """ "Changed": 4, "ConfigVersionName": "new", """, "")]
    [InlineData(12, """ "Changed": 4, "ConfigVersionName": "new", """, "")]
    [InlineData(11, """ "Changed": 4, "ConfigVersionName": """, "")]
    [InlineData(11, "", "")]
    public void Only_newer_data_of_the_right_version_replaces_an_asset(short version, string values, string name)
    {
        OverrideConfigs(values, version);
        Assert.Equal(name, game.Loader.GeneralConfigs.ConfigVersionName);
    }

    [Theory]
    [InlineData("LaneWidth", "the lanes have no width")]
    [InlineData("uiSettings", "uiSettings.MinimumPanelDisplayTime must be above 0")]
    [InlineData("DefaultSpawnGroupSettings", "DefaultSpawnGroupSettings has 0 entries of")]
    [InlineData("siteValues", "siteValues.sites has 0 entries of")]
    [InlineData("gameplayUiSettings", "gameplayUiSettings.queueSettings has 0 entries of")]
    [InlineData("characterUnlocks", "characterUnlocks.unlockValues has 0 entries of")]
    [InlineData("leaderboardSettings", "leaderboardSettings.character24hBaseValues has 0 entries of 11")]
    [InlineData("WheelOfFortune", "the wheel of fortune lacks segments")]
    [InlineData("BasicRunnerSettings", "the runner could not move")]
    public void A_configuration_that_lacks_what_a_run_needs_is_refused_whole(string missing, string reason)
    {
        List<string> log = [];
        Log.Received += entry => log.Add(entry.Text);
        GeneralConfigsAsset delivered = game.Loader.GeneralConfigs;
        const string newer = """ "Changed": 4, """;
        // The text is newer and of the right version, so only the part that was left out can be
        // the reason for the refusal.
        game.Loader.OverrideAsset("GeneralConfigs", 11, ServerText.Configs(newer, without: missing));
        Assert.Same(delivered, game.Loader.GeneralConfigs);
        game.Frame();
        Assert.StartsWith("The server's GeneralConfigs is refused: " + reason, Assert.Single(log));
        // The same values with nothing left out are accepted, so a refusal does not block later
        // data.
        OverrideConfigs(newer);
        Assert.NotSame(delivered, game.Loader.GeneralConfigs);
    }

    [Fact]
    public void Each_replacement_is_measured_by_the_delivered_asset_which_can_come_back()
    {
        GeneralConfigsAsset delivered = game.Loader.GeneralConfigs;
        OverrideConfigs(""" "Changed": 9, "ConfigVersionName": "first", """);
        // 5 is less than the 9 now in use but more than the delivered asset has, and that is what
        // counts.
        OverrideConfigs(""" "Changed": 5, "ConfigVersionName": "second", """);
        Assert.Equal(("override Configs", "second"), (game.Loader.GeneralConfigs.Name, game.Loader.GeneralConfigs.ConfigVersionName));
        Assert.Same(game.Loader.GeneralConfigs, game.Loader.GeneralConfigsOriginal);
        // An empty text takes the replacement away and brings back the delivered object itself.
        Override("GeneralConfigs", 11, "");
        Assert.Same(delivered, game.Loader.GeneralConfigs);
    }

    [Fact]
    public void The_server_reaches_nothing_but_data_that_can_be_replaced()
    {
        ThemeInfoAsset themes = game.Loader.themeInfoAsset = new ThemeInfoAsset();
        // The first two are fields of the loader that must stay out of reach. The other names,
        // even an empty one, have to pass without an exception.
        foreach (string name in new[] { "themeInfoAsset", "SiteTemplates", "instance", "nothing", "" })
            Override(name, 1, """{ "Changed": 9 }""");
        Assert.Same(themes, game.Loader.themeInfoAsset);
    }

    private void Apply(long user)
    {
        data.userData.setLong(SaveStringId.PluginUserId2, user);
        game.Loader.ApplyAbTests();
    }

    /// <summary>
    /// The doubled speed makes it visible whether the group was applied, and how often.
    /// </summary>
    private static AbTestGroup Group(string name, int share) => new()
    {
        groupName = name, percentageOfUsers = share,
        floats = [new() { type = AbTestFloatType.MovementSpeedMult_Basic, value = 2 }],
    };

    /// <summary>
    /// The last two digits of the number are laid against the shares in order: 0 to 29 fall to the
    /// first group, 30 to 49 to the second and the rest to control, which changes nothing. So 129
    /// counts as 29. A group without a name is reported by its index, as group1.
    /// </summary>
    [Theory]
    [InlineData(0, " fast", 20)]
    [InlineData(129, " fast", 20)]
    [InlineData(30, " group1", 20)]
    [InlineData(49, " group1", 20)]
    [InlineData(50, " control", 10)]
    // Read without a sign it ends in 15.
    [InlineData(-1, " fast", 20)]
    public void A_players_number_chooses_his_group(long user, string group, float speed)
    {
        Analytics reports = new Node("Reports").Add<Analytics>();
        game.Loader.GeneralConfigs.AbTestGroups = [Group("fast", 30), Group("", 20)];
        game.Loader.GeneralConfigs.BasicRunnerSettings.MovementSpeed = 10;
        // Applied three times, the speed is still 20 and not 80, since each round starts from the
        // original configuration.
        for (int again = 0; again < 3; again++) Apply(user);
        Assert.Equal(App.Version + group, reports.ConfigNumberString);
        Assert.Equal(speed, game.Loader.GeneralConfigs.BasicRunnerSettings.MovementSpeed);
    }

    [Fact]
    public void Groups_build_on_what_the_server_has_sent_and_leave_no_trace()
    {
        GeneralConfigsAsset delivered = game.Loader.GeneralConfigs;
        BlockInfo own = new(), other = new();
        SiteTemplate site = game.Loader.SiteTemplates[1] = new SiteTemplate { LevelBlockInfo = own };
        delivered.AbTestGroups = [Group("a", 50)];
        delivered.AbTestGroups[0].blockOverrides = [new() { site = (Site)1, levelBlocks = other }];
        // The number 0 lies within the share of 50, so the group's blocks take the place of the
        // site's own.
        Apply(0);
        Assert.Same(other, site.LevelBlockInfo);

        // The copy that is in use now is not what the server's data is measured by, nor what comes back.
        OverrideConfigs("""
            "Changed": 4,
            "AbTestGroups": [{ "percentageOfUsers": 100, "floats": [{ "type": "MovementSpeedMult_Basic", "value": 2 }] }],
            """);
        Apply(0);
        Apply(0);
        // 14 is the server's speed of 7 doubled once; a second doubling on top of the first would
        // give 28.
        Assert.Equal(14, game.Loader.GeneralConfigs.BasicRunnerSettings.MovementSpeed);
        // The new group replaces no blocks, so the site has its own back and the kept original is
        // cleared.
        Assert.Equal((own, null), (site.LevelBlockInfo, site.LevelBlockInfoOriginal));
        Override("GeneralConfigs", 11, "");
        Assert.Same(delivered, game.Loader.GeneralConfigs);
    }

    [Fact]
    public void The_configurations_values_reach_those_who_hold_them()
    {
        GeneralConfigsAsset configs = game.Loader.GeneralConfigs;
        EventSystem events = new Node("Events").Add<EventSystem>();
        SiteTemplate site = game.Loader.SiteTemplates[2] = new SiteTemplate();
        RandomWeight weight = new(5, 1);
        CharacterStuntLevel levels = new() { StuntType = (StuntType)2 };
        // The list begins with site 1, so its second entry belongs to the template at index 2.
        configs.siteValues.sites = [new(), new() { WeightPickByRandom = weight }];
        // Two entries name stunt type 2, and the first of them is the one that has to be used.
        configs.stuntPrices.stuntLevels = [new() { StuntType = (StuntType)1 }, levels, new() { StuntType = (StuntType)2 }];
        configs.swipeSettings.UiPixelDragThreshold = 44;
        game.Loader.characterInfoAsset = new CharacterInfoAsset
        {
            Characters = [new() { Stunts = [new() { StuntType = (StuntType)2 }, new() { StuntType = (StuntType)9 }] }],
        };
        game.Loader.ApplyGeneralConfigValues();
        Assert.Equal((weight, 44), (site.WeightPickByRandom, events.DragThreshold));
        // Type 9 has no entry among the stunt prices, so that stunt is left without levels instead
        // of failing.
        Assert.Equal([levels, null], game.Loader.characterInfoAsset.Characters[0].Stunts.Select(stunt => stunt.StuntLevels));
    }
}
