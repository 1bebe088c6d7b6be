/*
 * Turns calls that the phone makes by name into the delegates handed to Initialize; until then
 * those fields are null and their messages are dropped. StopGame and ResumeGame form a pair held
 * together by isPauseByIOS: one saves the time scale, then silences and freezes the game, the
 * other sets it going again, and both tell KeldaSdk last.
 */
using System.Text.Json;

namespace Game;

/// <summary>Takes the messages of an iPhone, which name its node and method.</summary>
public sealed class IOSSdkCallBack : Component
{
    private Action? videoSuccess;
    private Action? interSuccess;
    private Action<bool, int, string>? gift;
    private Action<bool>? login;
    private Action<bool>? initSdk;

    private bool isPauseByIOS;
    private float cacheTimeScale = 1;

    public void Initialize(Action videoSuccess, Action interSuccess, Action<bool, int, string> gift, Action<bool> login,
        Action<bool> initSdk) =>
        (this.videoSuccess, this.interSuccess, this.gift, this.login, this.initSdk) = (videoSuccess, interSuccess, gift, login, initSdk);

    // The phone calls these by their names; nothing in the game does.

    public void VideoPlaybackComplete() => videoSuccess?.Invoke();
    public void IntersPlaybackComplete() => interSuccess?.Invoke();
    public void OnLoginIn(string result) => login?.Invoke(result == "1");
    public void SDKInitSuccess(string result) => initSdk?.Invoke(result == "1");

    /// <summary>An answer that cannot be read tells of no gift.</summary>
    public void OnGiftResult(string answer)
    {
        // An unreadable answer leaves members null, and the fallbacks then give false, 0 and
        // "none". A count in quotes, such as "5", is no JSON number and also becomes 0.
        JsonElement? members = JsonText.Read(answer);
        gift?.Invoke(members?.Text("success") == "1", members?.Whole("count") ?? 0, members?.Text("propName") ?? "none");
    }

    public void StopGame()
    {
        Log.Info("##Kelda StopGame");
        // A second stop in a row must end here, or it would save the frozen scale of 0 and the
        // game would stay still after resuming.
        if (isPauseByIOS) return;
        (isPauseByIOS, cacheTimeScale) = (true, Time.Scale);
        (Audio.Volume, Time.Scale) = (0, 0);
        Log.Info("##Kelda IOS端暂停游戏");
        KeldaSdk.InvokeIOSPauseEvent(true);
    }

    public void ResumeGame()
    {
        Log.Info("##Kelda ResumeGame");
        // A resume without a stop before it changes nothing. After one, the time scale returns to
        // its saved value, while the volume goes to 1 whatever it was.
        if (!isPauseByIOS) return;
        isPauseByIOS = false;
        (Audio.Volume, Time.Scale) = (1, cacheTimeScale);
        Log.Info("##Kelda IOS端恢复游戏");
        KeldaSdk.InvokeIOSPauseEvent(false);
    }
}
