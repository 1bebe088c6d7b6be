/*
 * Tests the Android side of the SDK against a Phone, in both directions. Calls to KeldaSdk and
 * SDKManager must arrive as numbered messages or as ReportEvent calls, and messages sent with
 * Phone.Say must reach the right callback or none. The constructor starts the host and the phone,
 * adds the user data and allows reports. Most tests then compare two lists, phone.Heard for what
 * was asked and heard for what came back. The last one covers the registry of advert listeners on
 * its own.
 */
using System.Text;

namespace Game.Tests;

public sealed class PhoneTests : IDisposable
{
    private readonly TestHost host;
    private readonly Phone phone;
    private readonly List<string> heard = [];

    public PhoneTests()
    {
        host = Phone.Start(out phone);
        new Node("data").Add<DataHandler>();
        // Consent is written into the user data, so the node with the DataHandler has to be there
        // first.
        Allow(true);
    }

    public void Dispose() => host.Dispose();

    private static void Allow(bool reports) => MainBase.UserDataInstance.setFlag(SaveFlagId.ConsentGiven_Analytics, reports);

    private Action Note(string what) => () => heard.Add(what);

    [Fact]
    public void The_games_requests_reach_the_phone()
    {
        KeldaSdk sdk = KeldaSdk.Instance;
        sdk.Login(null, null);
        sdk.ShowBanner(BannerType.Top);
        sdk.HideBanner();
        sdk.ShowInters("Home", null);
        sdk.ShowVideo("Shop", null, null);
        sdk.ShowBigNative();
        sdk.HideBigNative();
        sdk.ShowFloatIconAd(0.01f, 0.4f);
        sdk.HideFloatIcon();
        sdk.Gift("CODE");
        sdk.Exit();
        // Reports have a method of their own and no number, hence the entry beginning with
        // ReportEvent.
        sdk.DotEvent("Load", "first", 1);
        sdk.SetUserProperty("coins", 5, "new", true, "名", "x");
        // Three arguments do not make up pairs of name and value, so the whole call is dropped and
        // the list holds only one 38.
        sdk.SetUserProperty("coins", 5, "new");
        Assert.Equal(
        [
            "1 ", "4 1", "14 ", "3 ", "5 ", "19 ", "16 ", """34 {"PosX":0.01,"PosY":0.4}""", "35 ", "6 CODE", "8 ",
            """ReportEvent {"eventName":"Load","data":{"first":1}}""", """38 {"coins":5,"new":true,"名":"x"}""",
        ], phone.Heard);

        // It is asked first whether it has something to show.
        phone.Heard.Clear();
        // The SDK's questions go through CallReturn, which notes nothing, so an empty list means
        // that no request followed them.
        phone.HasAdverts = false;
        sdk.ShowInters("Home", null);
        sdk.ShowVideo("Shop", null, null);
        sdk.ShowBigNative();
        Assert.Empty(phone.Heard);
        Assert.False(sdk.HasVideo || sdk.HasInters || sdk.HasBigNative || sdk.HasExit);
    }

    [Fact]
    public void The_whole_game_runs_on_a_phone()
    {
        // This test needs a host with the real content, so the constructor's goes first. Dispose
        // is called on it again when the test ends.
        host.Dispose();
        using TestHost game = Phone.Start(out Phone its, TestHost.Content);
        Scenes.Load("builtin/Start.scene");
        // Persistent keeps the node alive when the start scene gives way to the next.
        new Node("Regular") { Persistent = true }.Add<Regular>();
        game.Until(() => GUIPanels.instance.Live()?.isPanelActive(PanelId.UiCanvas_Home) == true);
        Assert.Equal("1 ", its.Heard[0]);
        // Nobody has given consent in this fresh game, so no report may have gone out by the time
        // the home panel is open.
        Assert.DoesNotContain(its.Heard, static call => call.StartsWith("ReportEvent", StringComparison.Ordinal));
        Assert.Contains("""34 {"PosX":0.01,"PosY":0.4}""", its.Heard);
    }

    [Fact]
    public void Requests_of_the_manager_have_their_numbers()
    {
        SDKManager manager = SDKManager.Instance;
        // Id and content are joined by an underscore to "1_a_b"; the content may hold underscores
        // itself.
        manager.setGameArchive("1", "a_b");
        manager.getGameArchive("1");
        manager.ClearGameArchive("1");
        manager.UmCustomEvents("Coin", "100");
        // Null and empty text are both sent as "default".
        manager.getBlockedWords(null);
        manager.getBlockedWords("");
        manager.SelectmutualPush(-3);
        manager.ShowHiddenVideo();
        manager.ShowSplash();
        manager.Logout();
        manager.switchAccount();
        manager.QueryGameDate("1.0.1");
        manager.setReportEvent("{}");
        Assert.Equal(["25 1_a_b", "26 1", "31 1", "20 Coin 100", "30 default", "30 default", "37 -3", "32 ", "11 ", "23 ", "22 ",
            "12 1.0.1", "36 {}"], phone.Heard);
    }

    [Fact]
    public void Reports_keep_the_kinds_of_their_values()
    {
        KeldaSdk sdk = KeldaSdk.Instance;
        sdk.DotEvent("a", "text", "0");
        // A blank name loses its value, but the event still goes out with empty data.
        sdk.DotEvent("a", " ", 1);
        sdk.DotEvent("a", "half", 0.5f);
        // JSON has no number for infinity, so it is written as the text "Infinity".
        sdk.DotEvent("a", "endless", float.PositiveInfinity);
        // Names and values alternate. The later "k" replaces the value of the first but keeps its
        // place, the long 2 is written as text, and "alone" is dropped for want of a value.
        sdk.DoEventMultiple("b", "k", 1, "yes", true, "k", 2L, "alone");
        sdk.DoEventMultiple("b");
        // Taking consent back silences single reports, multiple reports and user properties alike,
        // so nothing named "secret" is in the list.
        Allow(false);
        sdk.DotEvent("c", "secret", 1);
        sdk.DoEventMultiple("c", "secret", 1);
        sdk.SetUserProperty("secret", 1);
        Assert.Equal(
        [
            """{"eventName":"a","data":{"text":"0"}}""", """{"eventName":"a","data":{}}""", """{"eventName":"a","data":{"half":0.5}}""",
            """{"eventName":"a","data":{"endless":"Infinity"}}""", """{"eventName":"b","data":{"k":"2","yes":true}}""",
            """{"eventName":"b","data":{}}""",
        ], phone.Heard.Select(call => call["ReportEvent ".Length..]));
    }

    [Theory]
    [InlineData("1", "reward")]
    [InlineData("0", "none")]
    [InlineData("true", "none")]
    [InlineData("", "none")]
    public void A_video_pays_only_when_the_phone_says_so(string result, string expected)
    {
        // Both actions wait until the phone answers. Only "1" pays; "0", "true" and empty text all
        // run the other action.
        KeldaSdk.Instance.ShowVideo("Shop", Note("reward"), Note("none"));
        Assert.Empty(heard);
        Phone.Say(host, SdkCallbackCodes.onResult, result);
        Assert.Equal([expected], heard);
    }

    [Fact]
    public void A_login_answers_once_and_is_not_repeated()
    {
        KeldaSdk sdk = KeldaSdk.Instance;
        sdk.Login(Note("given up"), Note("refused"));
        Phone.Say(host, SdkCallbackCodes.LoginFail, "");
        // The refusal has used up the waiting login, so this later success does not call "given
        // up".
        Phone.Say(host, SdkCallbackCodes.LoginSuccess, "user");
        Assert.Equal(["refused"], heard);

        // The phone has told by itself that he is in: nobody asks it again until he is out.
        phone.Heard.Clear();
        // He is in already, so no request goes out, and "waits" is never called, not even after
        // the next login.
        sdk.Login(Note("waits"), null);
        Assert.Empty(phone.Heard);
        Phone.Say(host, SdkCallbackCodes.LogOut, "");
        // The inner login runs while the first is being answered. He counts as in by then, so
        // "later" follows at once and the phone hears just one request.
        sdk.Login(() => { heard.Add("in"); sdk.Login(Note("later"), null); }, null);
        Assert.Equal(["1 "], phone.Heard);
        Phone.Say(host, SdkCallbackCodes.LoginSuccess, "second");
        Phone.Say(host, SdkCallbackCodes.onSwitchAccount, "");
        Assert.Equal(["refused", "in", "later"], heard);
        // Switching the account ends the login but leaves the last user's id in place.
        Assert.Equal((false, "second"), (SdkCallback.InitCallback.IsLogin, SDKManager.Instance.GetUid));
    }

    /// <summary>
    /// The type may be a number or a number in text, but a message without msg, with an unknown
    /// code or in another shape reaches no handler. A gift needs propNumber as a number and
    /// propType as well. The blocked words answer needs two parts that read as true or false in any
    /// case, and further parts are ignored.
    /// </summary>
    [Theory]
    [InlineData("""{"type":7,"msg":"1"}""", "video 1")]
    [InlineData("""{"type":"7","msg":"1"}""", "video 1")]
    [InlineData("""{"type":7}""", null)]
    [InlineData("""{"type":"seven","msg":"1"}""", null)]
    [InlineData("""{"type":99,"msg":"1"}""", null)]
    [InlineData("[7]", null)]
    [InlineData("nonsense", null)]
    [InlineData("""{"type":6,"msg":"{\"propNumber\":2,\"propType\":\"coins\",\"msg\":\"success\"}"}""", "gift 2 coins success")]
    [InlineData("""{"type":6,"msg":"{\"propNumber\":\"2\",\"propType\":\"coins\",\"msg\":\"success\"}"}""", null)]
    [InlineData("""{"type":6,"msg":"{\"propNumber\":2,\"msg\":\"success\"}"}""", null)]
    [InlineData("""{"type":13,"msg":"TRUE_false_more"}""", "words True False")]
    [InlineData("""{"type":13,"msg":"true"}""", null)]
    [InlineData("""{"type":13,"msg":"true_perhaps"}""", null)]
    [InlineData("""{"type":8,"msg":"http://x"}""", "address http://x")]
    [InlineData("""{"type":12,"msg":"{}"}""", "archive {}")]
    public void Messages_that_make_sense_reach_their_handlers(string message, string? expected)
    {
        SdkCallbackEvents channel = SdkCallbackEvents.Instance;
        channel.OnRewardVideo = result => heard.Add("video " + result);
        channel.OnRedeemResult = (count, type, result) => heard.Add($"gift {count} {type} {result}");
        channel.OnBlockedWordsResult = (success, blocked) => heard.Add($"words {success} {blocked}");
        channel.OnResourceResult = address => heard.Add("address " + address);
        channel.OnGameArchiveResult = archive => heard.Add("archive " + archive);
        // A scene has brought the node and forgotten the receiver.
        Node authored = new("QuilReceive");
        // The receiver has to join the scene's node of that name and not make a second one, since
        // messages are addressed by name.
        Assert.Equal(authored, SdkCallback.InitCallback.Node);
        Phone.Say(host, message);
        Assert.Equal(expected is null ? [] : [expected], heard);
    }

    [Fact]
    public void A_login_that_nobody_waits_for_tells_only_who_it_is()
    {
        // Reading Instance is enough to bring up what receives the message below.
        _ = SDKManager.Instance;
        Phone.Say(host, SdkCallbackCodes.LoginSuccess, "user");
        // With no login handler set, the id is kept but the player does not count as logged in.
        Assert.Equal((false, "user"), (SdkCallback.InitCallback.IsLogin, SDKManager.Instance.GetUid));
        SdkCallbackEvents.Instance.OnLoginSuccess = () => heard.Add(SDKManager.Instance.GetUid);
        Phone.Say(host, SdkCallbackCodes.LoginSuccess, "next");
        Assert.True(SdkCallback.InitCallback.IsLogin);
        // The handler runs before the new id is stored, so it still reads "user" while "next" is
        // arriving.
        Assert.Equal(["user"], heard);
    }

    [Fact]
    public void Rewards_come_although_the_phone_fails()
    {
        KeldaSdk sdk = KeldaSdk.Instance;
        RewardVideo.Show("Shop", "Coins", () =>
        {
            // The phone breaks only inside the reward, so the request for the video and its answer
            // have gone through by then.
            phone.Broken = true;
            sdk.DotEvent("Reward", "coins", 5);
            heard.Add("reward");
        });
        Phone.Say(host, SdkCallbackCodes.onResult, "1");
        Assert.Equal(["reward"], heard);
        Assert.Equal((false, 0), (sdk.HasVideo, (int)sdk.GetChannelName()));
        // The report and the two questions about video and channel each throw inside the phone.
        // The errors are logged and not passed on, and the questions fall back to false and 0.
        Assert.Equal(3, host.TakeErrors().Count);
    }

    [Theory]
    [InlineData(AppPlatform.Android, 2)]
    [InlineData(AppPlatform.Desktop, 0)]
    public void The_phones_keys_ask_to_leave(AppPlatform platform, int requests)
    {
        _ = SDKManager.Instance;
        _ = SdkCallbackEvents.Instance;
        // Phone.Start sets up Android, so the desktop case switches the platform before the keys
        // are pressed. On Android each of the two keys asks to leave with message 8.
        host.Platform = platform;
        host.Press(Key.Escape);
        host.Press(Key.Home);
        Assert.Equal(requests, phone.Heard.Count(call => call == "8 "));
    }

    [Theory]
    [InlineData(ChannelName.Oppo, true)]
    [InlineData(ChannelName.HuaWei_Sea, false)]
    [InlineData(ChannelName.Honor_Sea, false)]
    public void Some_channels_have_no_counsel(ChannelName channel, bool has)
    {
        // Whether there is counsel follows from the channel, so the channel is set before the SDK
        // is first used in this test.
        phone.Channel = channel;
        Assert.Equal(has, KeldaSdk.Instance.HasGameCounsel);
    }

    [Fact]
    public void Listeners_hear_of_adverts_until_they_or_others_take_them_away()
    {
        StringBuilder order = new();
        ClientEventRegistry registry = ClientEventRegistry.Instance;
        Listener first = new(() => order.Append('1')), second = new(() => order.Append('2'));
        Listener third = new(() =>
        {
            order.Append('3');
            registry.RemoveListener(ClientEvent.ShowBanner, first);
            registry.RemoveListener(ClientEvent.ShowBanner, second);
        });
        foreach (Listener listener in new[] { first, second, third, new Listener(() => order.Append('4')), first })
            registry.AddListener(ClientEvent.ShowBanner, listener);
        registry.Dispatch(ClientEvent.HideBanner, []);
        registry.Dispatch(ClientEvent.ShowBanner, []);
        registry.Dispatch(ClientEvent.ShowBanner, []);
        // Listeners are called from the newest to the oldest, and adding first again does not move
        // or double it. So 4 and 3 are heard, and 3 removes 1 and 2 before their turn in the same
        // round. The second round gives 43 again, and HideBanner reaches nobody.
        Assert.Equal("4343", order.ToString());

        registry.ReleaseInstance();
        Assert.NotSame(registry, ClientEventRegistry.Instance);
        // Releasing makes the next read of Instance create a new registry, while the old one still
        // stands in the list of persistent objects.
        Assert.Equal([registry, ClientEventRegistry.Instance], PersistentObjects.All);
    }

    /// <summary>
    /// Passes each call on to its action. Instances are told apart by reference, which is what lets
    /// the test remove one and keep the others.
    /// </summary>
    private sealed class Listener(Action hear) : IClientEventListener
    {
        public void OnClientEventHandler(ClientEvent clientEvent, object[] arguments) => hear();
    }
}
