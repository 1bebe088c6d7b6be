namespace Game;

/// <summary>Videos that the player asks for because they pay. The channel hears of each step.</summary>
public static class RewardVideo
{
    private const string Report = "SDKVideo";

    /// <summary>The reward comes once, when the video has been watched; without a channel it comes within the call.</summary>
    public static void Show(string scene, string placement, Action reward, bool reportsNumber = true, Action? failed = null)
    {
        KeldaSdk sdk = KeldaSdk.Instance;
        sdk.DoEventMultiple(Report, "action", "ClickBtn", "scene", scene);
        if (!sdk.HasVideo)
        {
            ProgressScreens.TellNoVideo();
            return;
        }
        sdk.DoEventMultiple(Report, "action", "Play", "scene", scene);
        bool watched = false;
        sdk.ShowVideo(placement, () =>
        {
            // The channel can tell of this video again with the next one.
            if (watched) return;
            watched = true;
            if (reportsNumber) sdk.DoEventMultiple(Report, "num", 1, "action", "Success", "scene", scene);
            else sdk.DoEventMultiple(Report, "action", "Success", "scene", scene);
            reward();
        }, failed);
    }
}
