/*
 * Sends IOSSdkInstance the messages a phone would send and notes what comes out of it. The test
 * class itself receives the gift results, and the pause event and the login and video callbacks
 * write into the same list. Say delivers a message by node and method name and then runs a frame.
 */
namespace Game.Tests;

public sealed class IosTests : IOnGiftResult, IDisposable
{
    private readonly TestHost host = new(null, typeof(GameInfo).Assembly);
    private readonly List<string> heard = [];
    private readonly IOSSdkInstance phone;

    public IosTests()
    {
        phone = new IOSSdkInstance(true, this);
        KeldaSdk.OnIOSPauseGameEvent += NotePause;
    }

    public void Dispose()
    {
        // The event is static, so the handler must be taken off or it would outlive the test.
        KeldaSdk.OnIOSPauseGameEvent -= NotePause;
        host.Dispose();
    }

    void IOnGiftResult.OnGiftResult(bool success, int count, string productName) => heard.Add($"gift {success} {count} {productName}");

    private void NotePause(bool paused) => heard.Add("pause " + paused);

    private void Say(string method, string text = "")
    {
        Messages.Send("KELDA_SDK_IOS_CALLBACK", method, text);
        host.Frame();
    }

    [Fact]
    public void The_game_stands_still_while_the_phone_wants_it_and_goes_on_as_before()
    {
        (Time.Scale, Audio.Volume) = (0.5f, 0.8f);
        // A resume without a stop before it changes neither value and raises no event.
        Say("ResumeGame");
        Assert.Equal((0.5f, 0.8f), (Time.Scale, Audio.Volume));
        Say("StopGame");
        // The second stop must not remember the scale of 0 in place of 0.5, and it raises no
        // second event.
        Say("StopGame");
        Assert.Equal((0f, 0f), (Time.Scale, Audio.Volume));
        Say("ResumeGame");
        // The scale returns to the remembered 0.5, but the volume comes back as 1 and not as 0.8.
        Assert.Equal((0.5f, 1f), (Time.Scale, Audio.Volume));
        Assert.Equal(["pause True", "pause False"], heard);
    }

    [Fact]
    public void Answers_reach_whoever_waits()
    {
        phone.Initialize(watched => heard.Add("video " + watched));
        (phone.OnLoginSuccess, phone.OnLoginFail) = (() => heard.Add("in"), () => heard.Add("refused"));
        Say("VideoPlaybackComplete");
        Say("OnLoginIn", "1");
        // Only "1" counts as a login; other text such as "yes" is a refusal.
        Say("OnLoginIn", "yes");
        Say("SDKInitSuccess", "1");
        Say("OnGiftResult", """{"success":1,"propName":"coins","count":3}""");
        // Success may be a number or text. Missing fields become 0 and "none", and text that is no
        // JSON gives the same refusal.
        Say("OnGiftResult", """{"success":"0"}""");
        Say("OnGiftResult", "nonsense");
        Assert.Equal(["video True", "in", "refused", "gift True 3 coins", "gift False 0 none", "gift False 0 none"], heard);
    }
}
