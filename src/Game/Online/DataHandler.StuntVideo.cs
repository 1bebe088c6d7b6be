namespace Game;

public sealed partial class DataHandler
{
    /// <summary>Answers whether the video is over already, as it is without adverts.</summary>
    private bool TryPayStuntByVideo()
    {
        bool watched = false;
        Stunt stunt = CharacterStunt.ElementAtOrDefault(StuntLevelIndex);
        RewardVideo.Show("UpgradeStunt", "OutOfCoins", () =>
        {
            watched = true;
            if (HasNextLevel(stunt)) userData.addInt(stunt.StuntSaveValue, 1);
            ProgressScreens.ShowStuntUpgraded();
        });
        return watched;
    }
}
