/*
 * Tests how the game starts: with an existing save, with failing or missing content, with a save
 * it cannot use, with the network on or off, and by the fast path. A test starts the game on a
 * temporary folder and runs it until the loading scene is gone or the game asks to quit. Where a
 * test starts the game twice, the first host is closed before the second opens the same folder, so
 * what carries over comes from the disk.
 */
namespace Game.Tests;

public sealed class StartTests : IDisposable
{
    /// <summary>
    /// Tests put their own text in place of this asset to set feature switches before the game
    /// reads them.
    /// </summary>
    private const string Switches = "resources/RUdeza/Features.asset";

    private readonly TempFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void The_next_start_goes_on_with_the_same_player()
    {
        int coins;
        using (TestHost host = Program.StartInMenu(folder.Path))
        {
            host.Run(1);
            MainBase.UserDataInstance.addInt(SaveItemId.Coins, 70);
            SettingsBase.SetSettingDevice(DeviceSettingKey.Lang, "Russian", writeNow: true);
            // Read back after the gift rather than assumed, so the test does not depend on what a
            // new player begins with.
            coins = MainBase.UserDataInstance.getInt(SaveItemId.Coins);
            Assert.Equal(1, MainBase.UserDataInstance.getInt(SaveItemId.LaunchCount));
            Assert.Equal(1, MainBase.UserDataInstance.getInt(SaveItemId.SessionCount));
        }
        using TestHost next = Program.Start(folder.Path);
        // With the present for starting.
        next.Until(() => Scenes.First<Loading>() == null);
        // The second start adds a present of 3000 to the coins saved by the first.
        Assert.Equal(coins + 3000, MainBase.UserDataInstance.getInt(SaveItemId.Coins));
        Assert.Equal("Russian", SettingsBase.GetSettingDevice(DeviceSettingKey.Lang));
        Assert.Same(Assets.BuiltIn.Load("builtin/Logo_Russian.png", typeof(Sprite)), LoadingScreenBase.instance!.logo.Sprite);
        next.Run(3);
        Assert.Equal(2, MainBase.UserDataInstance.getInt(SaveItemId.LaunchCount));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    [InlineData(50)]
    public void The_start_copes_with_loads_that_fail(int percentage)
    {
        using TestHost host = Program.Start(folder.Path, new ChangedContent(Switches,
            $$"""{ "type": "FeatureOnOff", "RandomlyFailResourceLoadPercentage": {{percentage}} }"""));
        // The limit keeps a start that never recovers from its failed loads from running on. The
        // case with 0 percent shows the same result without failures.
        host.Until(() => Scenes.First<Loading>() == null, limit: 30);
        Assert.Equal(GameState.MainMenu, Program.State);
        Assert.Equal(("Korvel", 1), (LocalizationTable.Get(TextId.character_Zuvovo), LocalizationTable.instance!.loadedLang));
        Assert.Equal("English", SettingsBase.GetSettingDevice(DeviceSettingKey.Lang));
    }

    [Theory]
    [InlineData("switches")]
    [InlineData("init")]
    [InlineData("Menu")]
    [InlineData("configuration")]
    public void What_the_game_cannot_do_without_ends_it_with_a_reason(string missing)
    {
        // The two names without an arm of their own go into a scene's path: init becomes
        // scenes/init.scene.
        ContentSource content = missing switch
        {
            "switches" => new ChangedContent(Switches, null),
            "configuration" => new ChangedContent("resources/RUdeza/GeneralConfigs.asset", null),
            _ => new ChangedContent("scenes/" + missing + ".scene", null),
        };
        using StringWriter log = new();
        using TestHost host = Program.Start(folder.Path, content, log);
        host.Until(() => host.QuitRequested, limit: 5);
        Assert.Equal(1, host.ExitCode);
        Assert.Contains("error: ", log.ToString(), StringComparison.Ordinal);
        // Frames may still run after the request to quit, and the game has to bear them.
        host.Run(1);
        if (missing == "configuration") host.TakeErrors();
    }

    [Theory]
    [InlineData(false, "The game can't write to its folder:\n{0}")]
    [InlineData(true, "Another program is using your saved game.")]
    public void What_the_player_can_mend_he_reads_before_the_game_ends(bool isSaveAlone, string text)
    {
        // A folder under the save's name makes it impossible to open a database file there.
        if (!isSaveAlone) Directory.CreateDirectory(folder.File("Fenwold.sqlite"));
        using TestHost host = Program.Start(folder.Path);
        SqliteConnection other = new();
        if (isSaveAlone)
        {
            // The file has been accepted, and another program takes it now. The game shall not wait for that one.
            host.Until(() => Settings.Features != null);
            // With no busy timeout SQLite reports a locked file at once instead of trying again
            // for a while.
            Database.instance!.db.runSelect("PRAGMA busy_timeout = 0;", null, []);
            // An exclusive transaction is held open on the second connection, so the game can't
            // write to the file until that connection closes.
            Assert.True(other.open(folder.File("Fenwold.sqlite")) && other.runNonSelect("BEGIN EXCLUSIVE;", null));
        }
        Node advice = LoadingScreenBase.instance!.advice;
        host.Until(() => advice.Active);
        Assert.StartsWith(text.Replace("{0}", folder.Path, StringComparison.Ordinal), advice.GetBelow<UiText>()!.Text, StringComparison.Ordinal);
        // The lock goes away here, but the game must neither quit by itself nor lose its advice:
        // the tap below is what ends it, with exit code 1.
        other.close();
        host.Run(3);
        Assert.False(host.QuitRequested);
        host.Tap(advice);
        Assert.Equal((true, 1), (host.QuitRequested, host.ExitCode));
    }

    [Theory]
    [InlineData("false", false)]
    [InlineData("true", true)]
    public void Nothing_of_the_network_lives_while_it_is_switched_off(string networking, bool lives)
    {
        using TestHost host = Program.StartInMenu(folder.Path,
            new ChangedContent(Switches, "{ \"type\": \"FeatureOnOff\", \"networking\": " + networking + " }"));
        Assert.Equal(lives, PacketHandler.instance != null);
    }

    [Fact]
    public void The_game_connects_once_the_players_save_has_been_read()
    {
        // The first start leaves a value in the save that a new player would not have. If the
        // second start connected before reading the save, the hold would end without the 7.
        using (Program.StartInMenu(folder.Path)) MainBase.UserDataInstance.setStat(StatId.CountRuns, 7);
        using TestHost host = Program.Start(folder.Path, new ChangedContent(Switches, """{ "type": "FeatureOnOff", "networking": true }"""));
        // Both states are awaited in this order, so a client that was never on hold fails the test
        // too.
        host.Until(() => NetworkClient.instance.Live() is { onHold: true });
        host.Until(() => NetworkClient.instance.Live() is { onHold: false });
        Assert.Equal(7, MainBase.UserDataInstance.getStat(StatId.CountRuns));
    }

    [Fact]
    public void A_fast_start_comes_to_the_same_end()
    {
        using TestHost host = Program.Start(folder.Path);
        // The flag is static and is set after the start scene has been loaded but before the host
        // is run on to the menu.
        LoadingBase.fastStartup = true;
        host.Until(() => Scenes.First<Loading>() == null);
        Assert.Equal(GameState.MainMenu, Program.State);
        Assert.Equal(1, MainBase.UserDataInstance.getInt(SaveItemId.SessionCount));
    }
}
