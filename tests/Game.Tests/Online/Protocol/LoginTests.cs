/*
 * Follows accounts, saves and configurations between the game and a GameServer through
 * registering, login, broken connections, refusals and restarts. Opening an OnlinePlayer twice on
 * one folder plays a restart of the same device, while another folder plays a new one. Players
 * live one after another, since much of their state sits in static instances such as
 * Main.instance. Until runs the game until the server's answers have had their effect, so checks
 * on the outcome stand behind it.
 */
using System.Diagnostics;
using System.Text;

namespace Game.Tests;

/// <summary>A player and his server, over real sockets.</summary>
public sealed class LoginTests : IDisposable
{
    /// <summary>
    /// The version name is the mark by which the tests see that this configuration has been
    /// applied.
    /// </summary>
    private static readonly ClientConfigEntry Summer = new(11, 3, ClientConfigType.GeneralConfigs,
        ServerText.Configs(""" "Changed": 1000000, "ConfigVersionName": "summer", """));

    private readonly GameServer server = new();
    private readonly TempFolder folder = new(), otherFolder = new();

    public void Dispose()
    {
        server.Dispose();
        folder.Dispose();
        otherFolder.Dispose();
    }

    [Fact]
    public void Progress_reaches_the_server_and_from_there_an_empty_device()
    {
        using (OnlinePlayer player = new(server, folder.Path))
        {
            player.Until(() => player.Handler.isLoggedIn);
            Assert.Equal(10, player.Handler.connectingToServerProgress);
            Assert.True(player.Handler.internetAccessFlags.HasFlag(InternetAccessFlags.Login));
            // More has happened here than on a new device.
            for (int coins = 1; coins <= 777; coins++) player.Coins = coins;
            player.Save();
            // 1000 is the first account that the server gives out.
            player.Until(() => server.Saves.ContainsKey(1000));
        }
        // The account is kept, and a save that is not newer changes nothing.
        using (OnlinePlayer again = new(server, folder.Path))
        {
            // Now 778 here against 777 on the server: the older save that comes with the login
            // must not win.
            again.Coins++;
            again.Until(() => again.Handler.isLoggedIn);
            Assert.Equal(778, again.Coins);
        }
        // The second session has logged in with the kept account instead of registering another.
        Assert.Single(server.Passwords);
        // This device knows just the id and the password. Nobody called Save for the 778 coins, so
        // the session before must have sent them by itself.
        using (OnlinePlayer empty = new(server, otherFolder.Path, (1000, server.Passwords[0])))
        {
            Assert.NotEqual(778, empty.Coins);
            empty.Until(() => empty.Handler.isLoggedIn);
            Assert.Equal(778, empty.Coins);
            // It is on this disk too, should the server be gone next time.
            empty.Until(() => int.TryParse(empty.SavedGeneration, NumberStyles.Integer, CultureInfo.InvariantCulture, out int written)
                && written >= server.Saves[1000].generationCount);
        }
    }

    /// <summary>
    /// The names are the ones that the server compares with HangsUpAt: an action for a login
    /// packet, the type for others. Both rounds of a case share one server, so accounts and claims
    /// are counted from where the round began.
    /// </summary>
    [Theory]
    [InlineData(nameof(VersionPacket))]
    [InlineData(nameof(LoginAction.RequestPuzzle))]
    [InlineData(nameof(LoginAction.TryRegister))]
    [InlineData(nameof(LoginAction.TryLogin))]
    [InlineData(nameof(ClientConfigsPacket))]
    [InlineData(nameof(SaveDataTamoPacket))]
    [InlineData(nameof(ClaimPromoCodePacket))]
    public void A_server_that_dies_in_the_middle_of_a_step_loses_nothing(string step)
    {
        // Four bytes, highest first, make the one number 7 that is expected below.
        server.Configs = [new(1, 1, ClientConfigType.IntValues, [0, 0, 0, 7])];
        foreach (bool before in new[] { true, false })
        {
            int accounts = server.Passwords.Count;
            (server.HangsUpBefore, server.HangsUpAt) = (before, step);
            using OnlinePlayer player = new(server);
            player.Coins = 777;
            player.Until(() => player.Handler.isLoggedIn);
            // Taken before the first claim of this round, as the peer still remembers those of the
            // last.
            int claims = server.Peer.Received<ClaimPromoCodePacket>().Count;
            player.Save();
            // What goes into a dying connection is lost, and he asks again.
            player.Until(() =>
            {
                // Looked at before asking again, so no further claim goes out once one has
                // arrived; exactly one more is expected below.
                if (server.Peer.Received<ClaimPromoCodePacket>().Count > claims) return true;
                if (player.Handler.isLoggedIn) player.Handler.tryClaimPromoCode("CODE");
                return false;
            });
            // A claim whose answer was lost has to be given up first, and the player logged in
            // again.
            player.Until(() => player.Handler.isLoggedIn && player.Handler.canTryToClaimPromoCode);
            // Emptied by the server when it hangs up. Were the step not reached, the round would
            // prove nothing.
            Assert.Equal("", server.HangsUpAt);

            // Whoever has registered twice never heard of the first account.
            Assert.Equal(accounts + (step == nameof(LoginAction.TryRegister) && !before ? 2 : 1), server.Passwords.Count);
            Assert.Equal(claims + 1, server.Peer.Received<ClaimPromoCodePacket>().Count);
            Assert.Equal([7], Main.instance!.ccIntValues.values!);
            // After all this a new change still has to reach the account of the last login.
            player.Coins++;
            player.Save();
            player.Until(() => CoinsOf(server.LoggedIn) == 778);
            Assert.Equal(778, player.Coins);
        }
    }

    [Fact]
    public void A_configuration_waits_for_the_end_of_the_run_and_is_kept()
    {
        // The ten bytes of the second entry hold 1 and -2 (FFFFFFFE) and two bytes too few for a
        // third number, which are dropped.
        server.Configs =
        [
            Summer,
            new(1, 1, ClientConfigType.IntValues, [0, 0, 0, 1, 0xFF, 0xFF, 0xFF, 0xFE, 9, 9]),
            new(1, 1, ClientConfigType.MAX, [1]),
        ];
        using (OnlinePlayer player = new(server, folder.Path))
        {
            // Set before the login, so that the configurations arrive during a run.
            Main.instance!.SetGameState(GameState.Game);
            player.Until(() => player.Handler.isLoggedIn);
            // One more frame gives the game the chance to apply them too early.
            player.Host.Frame();
            Assert.Equal("", player.Configs.ConfigVersionName);
            Main.instance!.SetGameState(GameState.MainMenu);
            player.Host.Frame();
            Assert.Equal("summer", player.Configs.ConfigVersionName);
            Assert.Equal([1, -2], Main.instance!.ccIntValues.values!);
        }
        // One request for two of the three announced entries: the one of type MAX is not asked
        // for.
        Assert.Equal(2, Assert.Single(server.Peer.Received<ClientConfigsPacket>()).configs.Length);

        using OnlinePlayer next = new(server, folder.Path);
        // One that is damaged on the disk does not stop the others.
        DatabaseBase._instance!.listClientconfig.Insert(0, new ClientConfigRow(9, 1, 1, "IntValues", "damaged"));
        // Rows hold Base64, which the seven letters of "damaged" are not. That row comes first and
        // causes the one error, and the kept "summer" behind it is applied before any login.
        next.Handler.ApplyAllClientConfigs();
        Assert.Equal("summer", next.Configs.ConfigVersionName);
        Assert.Single(next.Host.TakeErrors());
        next.Until(() => next.Handler.isLoggedIn);
    }

    /// <summary>
    /// The last number is how many accounts exist in the end. With 2 the player has given up the
    /// refused account and registered again; with 1 he has tried the same one once more.
    /// </summary>
    [Theory]
    [InlineData(LoginAction.LoginFail, RequestStatus.BadInput, 2)]
    [InlineData(LoginAction.DisconnectMultipleLogins, RequestStatus.None, 2)]
    [InlineData(LoginAction.LoginFail, RequestStatus.RateLimited, 1)]
    [InlineData(LoginAction.RegisterFail, RequestStatus.None, 1)]
    public void A_refused_player_comes_back_with_all_he_has(LoginAction answer, RequestStatus status, int accounts)
    {
        using (OnlinePlayer player = new(server, folder.Path))
        {
            player.Coins = 777;
            player.Until(() => player.Handler.isLoggedIn);
            player.Save();
        }
        // Set between two sessions, so that it meets the login of an account that exists.
        server.Refusal = new LoginClientPacket { action = answer, puzzleId = (long)status };
        using (OnlinePlayer player = new(server, folder.Path))
        {
            player.Until(() => player.Handler.isLoggedIn);
            // Null shows that the refusal was really given.
            Assert.Null(server.Refusal);
        }
        using OnlinePlayer next = new(server, folder.Path);
        // Read without waiting for a login, so both values come from the disk. The id is 999 + 2 =
        // 1001 after a second registration, otherwise still 1000.
        Assert.Equal((777, 999L + accounts), (next.Coins, next.Handler.getMainAccountId()));
        Assert.Equal(accounts, server.Passwords.Count);
    }

    [Fact]
    public void A_player_whose_password_is_lost_registers_once()
    {
        using OnlinePlayer player = new(server, account: (4711, ""));
        // The server knows no account 4711, so the login can succeed just with a new one.
        player.Until(() => player.Handler.isLoggedIn);
        Assert.Single(server.Passwords);
    }

    [Fact]
    public void The_whole_game_logs_in_by_itself_and_starts_with_what_the_server_has_configured()
    {
        const string scene = "scenes/init.scene";
        const string client = "\"NetworkClient\": {";
        string port = "\"useTls\": false, \"hostGamePort\": " + server.Peer.Port.ToString(CultureInfo.InvariantCulture) + ",";
        string delivered = Encoding.UTF8.GetString(TestHost.Content.Read(scene)!);
        // Puts the port of this server directly behind the opening brace of the client's settings
        // in the scene, so that the game finds it without help from the test.
        ChangedContent content = new(scene, delivered.Replace(client, client + port, StringComparison.Ordinal));
        server.Peer.Gateways = [new("10.0.0.1", "", server.Peer.Port, server.Peer.Port, 25, 25, 0)];
        server.Configs = [Summer];
        using (TestHost host = Program.StartInMenu(folder.Path, content))
        {
            // Short frames with a pause leave the socket time to work. After about 30 seconds the
            // loop gives up, and the checks below fail instead of the test hanging.
            for (Stopwatch watch = Stopwatch.StartNew(); !PacketHandler.instance!.isLoggedIn && watch.Elapsed.Seconds < 30; Thread.Sleep(1))
                host.Frame(0.001f);
            host.Run(1);
            Assert.Equal("summer", ResLoad.instance!.GeneralConfigs.ConfigVersionName);
            // No save is asked for; the end of the game has to send this.
            MainBase.UserDataInstance.setInt(SaveItemId.Coins, 777);
        }
        // The last save has left before the game ended; the server may still be reading it.
        Assert.True(SpinWait.SpinUntil(() => CoinsOf(1000) == 777, TimeSpan.FromSeconds(20)));
        using TestHost next = Program.StartInMenu(folder.Path, content);
        // Checked without waiting for a login in this second game.
        Assert.Equal("summer", ResLoad.instance!.GeneralConfigs.ConfigVersionName);
    }

    [Fact]
    public void An_update_is_announced_once_in_the_menu()
    {
        using OnlinePlayer player = new(server);
        GUIPanels panels = new Node("Panels").Add<GUIPanels>();
        // Others have to wait for this one.
        panels.ongoingPanelLoad = PanelId.UiCanvas_Home;
        player.Configs.BooleanFlags |= GeneralConfigFlags.ForcedUpdate;
        Main.instance!.SetGameState(GameState.Game);
        // Two messages must end in one panel, and during the run in none.
        for (int i = 0; i < 2; i++) player.Handler.addMessage(NetworkMessageType.UpdateRequired, 26);
        player.Host.Frame();
        Assert.Empty(panels.queuedPanels);
        Main.instance!.SetGameState(GameState.MainMenu);
        player.Host.Run(1);
        Assert.Equal([PopupType.UpdateAvailable, UIBackgroundType.None, "", "", "", true], Assert.Single(panels.queuedPanels).args!);
    }

    /// <summary>
    /// The first row turns "Chests" into "first". A second row with version 1 and id 1 overrides
    /// it, one with version 2 and id 1 leaves it standing, and one with id 0 brings back the
    /// table's own text in either version.
    /// </summary>
    [Theory]
    [InlineData(1, 1, "Boxes")]
    [InlineData(2, 1, "first")]
    [InlineData(1, 0, "Chests")]
    [InlineData(2, 0, "Chests")]
    public void Single_texts_can_be_replaced_and_come_back(short version, short id, string shown)
    {
        using OnlinePlayer player = new(server);
        LocalizationTable.Create("id\tEnglish\n\tEnglish\n0\t\n1\tChests").LoadLanguage(1);
        DatabaseBase._instance!.listClientconfig.AddRange([Translation(1, 1, "1\tfirst"), Translation(version, id, "1\tBoxes")]);
        player.Handler.ApplyAllClientConfigs();
        Assert.Equal(shown, LocalizationTable.Get((TextId)1));

        // The database holds the data as Base64; inside are the text's id, a tab and the new text.
        static ClientConfigRow Translation(short version, short id, string text) =>
            new(-1, version, id, "Translations", Convert.ToBase64String(Encoding.UTF8.GetBytes(text)));
    }

    [Fact]
    public void A_server_in_maintenance_is_looked_for_again()
    {
        // Even the request for a puzzle now gets this answer, so no login can get through.
        server.Peer.On((LoginClientPacket _) => [new LoginClientPacket { action = LoginAction.MaintenanceMode }]);
        server.Peer.Gateways = [new("10.0.0.1", "", server.Peer.Port, server.Peer.Port, 25, 25, 0)];
        using OnlinePlayer player = new(server);
        player.Handler.startConnecting();
        player.Until(() => server.Peer.Received<LoginClientPacket>().Count == 1 && !player.Handler.encrypted);
        // Four seconds bring no second connection; the fifth allows it.
        player.Host.Run(4, step: 1);
        Assert.Equal(1, server.Peer.Connections);
        player.Host.Run(1, step: 1);
        player.Until(() => server.Peer.Connections == 2);
    }

    private int CoinsOf(long account)
    {
        // Read into an object of its own, so that the player's data stays untouched. Without a
        // save the result is what a new UserData holds.
        UserData data = new();
        if (server.Saves.TryGetValue(account, out SaveDataTamoPacket? save)) data.fromBytes(save.saveData, save.timestamp);
        return data.getInt(SaveItemId.Coins);
    }
}
