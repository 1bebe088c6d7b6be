namespace Game;

public sealed partial class DataHandler
{
    /// <summary>Answers whether the video is over already, as it is without adverts.</summary>
    private bool TryPayStuntByVideo()
    {
        const string report = "SDKVideo", scene = "UpgradeStunt";
        KeldaSdk sdk = KeldaSdk.Instance;
        sdk.DoEventMultiple(report, "action", "ClickBtn", "scene", scene);
        if (!sdk.HasVideo)
        {
            ProgressScreens.TellNoVideo();
            return false;
        }
        bool watched = false;
        Stunt stunt = CharacterStunt.ElementAtOrDefault(StuntLevelIndex);
        sdk.DoEventMultiple(report, "action", "Play", "scene", scene);
        sdk.ShowVideo("OutOfCoins", () =>
        {
            // The channel can tell it again with the next video.
            if (watched) return;
            watched = true;
            sdk.DoEventMultiple(report, "num", 1, "action", "Success", "scene", scene);
            if (HasNextLevel(stunt)) userData.addInt(stunt.StuntSaveValue, 1);
            ProgressScreens.ShowStuntUpgraded();
        }, null);
        return watched;
    }
}
