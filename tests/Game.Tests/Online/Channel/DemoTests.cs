/*
 * Taps through the SDK's demo scenes. With a Phone as the activity, the test presses the buttons
 * of each panel, sends the phone's answers and compares the requests and the log lines. Without a
 * phone it checks that login succeeds by itself, that signs appear in place of adverts and that
 * the buttons lead from scene to scene and back.
 */
namespace Game.Tests;

public sealed class DemoTests
{
    [Fact]
    public void Each_button_asks_the_phone_and_the_log_tells_its_answer()
    {
        using TestHost host = Phone.Start(out Phone phone, TestHost.Content);
        List<string> log = [];
        Log.Received += entry => log.Add(entry.Text);
        Scenes.Load("main");
        host.Run(0.7f);
        Phone.Say(host, SdkCallbackCodes.LoginSuccess, "user");
        Node plate = Scenes.Find("Plate")!;
        PressAll("Login");
        // The logout lies between two rounds on the same panel. Requests 23 and 22 are heard in
        // the first round only, and in the second the login is asked for again with 1.
        Phone.Say(host, SdkCallbackCodes.LogOut, "");
        PressAll("Login");
        host.Tap(plate.Child("AdsTab")!);
        PressAll("Ads");
        Phone.Say(host, SdkCallbackCodes.onResult, "1");
        host.Tap(plate.Child("OtherTab")!);
        PressAll("Other");
        Phone.Say(host, SdkCallbackCodes.GameArchive, """{"gameArchive":"数据"}""");
        // This text is no JSON object with an archive, so the log has to tell that none was found
        // instead of the callback failing.
        Phone.Say(host, SdkCallbackCodes.GameArchive, "nothing");
        Phone.Say(host, SdkCallbackCodes.OnSelectResult, "true_false");
        Phone.Say(host, SdkCallbackCodes.onResourceResult, "http://x");
        host.Frame();

        Assert.Equal(
        [
            "1 ", "23 ", "22 ", "1 ", "4 0", "14 ", "3 ", "5 ", "19 ", "32 ", "12 1.0.1", "25 1_存档的游戏数据/Game data to be archived",
            "26 1", "31 1", "20 CustomEvent", "20 Coin 100", "30 sb", "37 0",
        ], phone.Heard);
        string[] told =
        [
            "Login successful, enter the game...", "Account logout succeeded", "激励视频播放成功", "archived data数据",
            "The answer holds no archive.", "Query results：True      Include sensitive words：False", "URL address:：http://x",
        ];
        // Intersect keeps the log's order, drops repeats and passes over lines not in told. The
        // check is therefore that each expected line came and that they first came in this order.
        Assert.Equal(told, log.Intersect(told));

        void PressAll(string panel)
        {
            for (int i = 0; i < plate.Child(panel)!.ChildCount; i++) host.Tap(plate.Child(panel)!.Child(i));
        }
    }

    [Fact]
    public void Without_a_phone_signs_stand_for_the_adverts_and_the_scenes_lead_back()
    {
        using TestHost host = new(TestHost.Content, typeof(GameInfo).Assembly);
        Scenes.Load("main");
        host.Run(0.7f);
        // No answer was sent here: without a phone the player counts as logged in.
        Assert.True(SdkCallback.InitCallback.IsLogin);
        host.Tap(Scenes.Find("ToAdverts")!);
        host.Until(() => Scenes.Find("ShowBanner") != null);
        host.Tap(Scenes.Find("ShowBanner")!);
        host.Tap(Scenes.Find("ShowRewardVideo")!);
        Assert.NotNull(Scenes.Find("Banner"));
        Assert.NotNull(Scenes.Find("Video"));
        // Eleven seconds are enough for the video's sign to go away by itself, while the banner's
        // stays.
        host.Run(11);
        Assert.Null(Scenes.Find("Video"));
        Assert.NotNull(Scenes.Find("Banner"));
        host.Tap(Scenes.Find("BackMainPanel")!);
        Assert.NotNull(Scenes.Find("ToGift"));
    }
}
