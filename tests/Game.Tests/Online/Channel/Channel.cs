/*
 * Plays the part of a channel's SDK without showing anything. ShowVideo does nothing, and a video
 * ends only when the test calls the callback that InitializeSdk kept in Video. Reports with a text
 * or a whole number go into the list handed to the constructor, which the test shares, so their
 * order among the test's own notes can be checked.
 */
namespace Game.Tests;

/// <summary>A channel whose videos end when the test says so.</summary>
internal sealed class Channel(List<string> heard) : IQuilSdk, IOnGiftResult
{
    /// <summary>
    /// Null until InitializeSdk has run, so the channel must be connected before a test ends a
    /// video.
    /// </summary>
    public Action<bool>? Video { get; private set; }

    public void InitializeSdk(Action<bool> videoCallBack, IOnGiftResult giftResult) => Video = videoCallBack;
    public ChannelName Name { get; init; } = ChannelName.Oppo;
    public int GetChannelName() => (int)Name;
    /// <summary>
    /// Only field and value are noted, as in "first 1"; the event name is dropped.
    /// </summary>
    public void ZizUdoDotEvent(string eventName, string field, string? value) => heard.Add(field + " " + value);
    public void ZizUdoDotEvent(string eventName, string field, int value) => heard.Add(field + " " + value);
    public void ZizUdoDotEvent(string eventName, string field, float value) { }
    public void ZizUdoDotEvent(string eventName, object[] keyValues) { }
    public bool GetVideoFlag() => true;
    public void ShowVideo() { }
    public void ShowVideo(string sceneName) { }
    public bool GetIntersFlag() => true;
    public void ShowInters() { }
    public void ShowInters(string sceneName) { }
    public void ShowBanner(int type) { }
    public void HideBanner() { }
    public bool GetBigNativeFlag() => true;
    public void ShowBigNative() { }
    public void HideBigNative() { }
    public void ShowFloatIcon(float x, float y) { }
    public void HideFloatIcon() { }
    public bool IsSupportExit() => true;
    public void Exit() { }
    public bool HasGameCounsel() => true;
    public void Login(Action? success, Action? fail) { }
    public void Gift(string giftCode) { }
    public void SetUserProperty(object[] keyValues) { }
    public void OnGiftResult(bool success, int count, string productName) { }
}
