/*
 * Tests KeldaSdk first with no channel, then with a Channel whose video callback the test calls by
 * hand, and last its timer. Callbacks and the static reward event write into one list, heard, so
 * each comparison checks both which of them came and in what order.
 */
namespace Game.Tests;

public sealed class ChannelTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly List<string> heard = [];

    public ChannelTests() => KeldaSdk.OnVideoRewardSuccessEvent += NoteEvent;

    public void Dispose()
    {
        // The event is static and would otherwise hold on to this test's handler after its end.
        KeldaSdk.OnVideoRewardSuccessEvent -= NoteEvent;
        host.Dispose();
    }

    private void NoteEvent() => heard.Add("event");

    private Action Note(string what) => () => heard.Add(what);

    [Fact]
    public void Without_a_channel_the_game_goes_on_as_if_all_had_gone_well()
    {
        KeldaSdk sdk = KeldaSdk.Instance;
        Assert.True(sdk.HasVideo);
        sdk.ShowVideo("Shop", Note("watched"), Note("not watched"));
        sdk.Login(Note("login"), Note("no login"));
        sdk.DotEvent("Load", "first", 1);
        sdk.ShowInters("Home", Note("closed"));
        // Neither failure action is called, and "closed" is missing too: without a channel the
        // interstitial's action does not run.
        Assert.Equal(["watched", "login"], heard);
        Assert.False(sdk.HasInters || sdk.HasBigNative || sdk.HasExit || sdk.CanGift);
        Assert.Equal("1.0.0.221107_a-1_r", sdk.GetVersionCode());
    }

    [Fact]
    public void A_channel_tells_how_the_last_video_ended_and_takes_the_reports()
    {
        Channel channel = new(heard);
        KeldaSdk sdk = KeldaSdk.Instance;
        sdk.Connect(channel, channel);
        sdk.ShowVideo("Shop", Note("first"), null);
        sdk.ShowVideo("Shop", Note("second"), Note("not watched"));
        // The second request has replaced the actions of the first, so "first" is never heard. Its
        // own action runs before the static event.
        channel.Video!(true);
        channel.Video(false);
        Assert.Equal(["second", "event", "not watched"], heard);

        heard.Clear();
        new Node("data").Add<DataHandler>().userData.setFlag(SaveFlagId.ConsentGiven_Analytics, true);
        // An empty value is reported as 1. The consent set just before is needed for reports to go
        // out.
        sdk.DotEvent("Load", "first", "");
        sdk.DotEvent("Load", "second", "x");
        Assert.Equal(["first 1", "second x"], heard);
        // The number after "a" is the channel's: -1 without one, 1007 for this channel.
        Assert.Equal("1.0.0.221107_a1007_r", sdk.GetVersionCode());
    }

    [Fact]
    public void A_wait_passes_in_the_games_time()
    {
        KeldaSdk.Instance.WaitTo(0.5f, Note("over"));
        Time.Scale = 0;
        // A second of frames at scale 0 adds nothing to the wait of 0.5; the 0.6 seconds at scale
        // 1 then end it.
        host.Run(1);
        Assert.Empty(heard);
        Time.Scale = 1;
        host.Run(0.6f);
        Assert.Equal(["over"], heard);
    }
}
