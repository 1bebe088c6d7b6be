/*
 * Raises a stunt by one level in return for a watched video.
 */
namespace Game;

public sealed partial class DataHandler
{
    private partial bool TryPayStuntByVideo()
    {
        bool watched = false;
        // Picked before the video, so a later change of StuntLevelIndex does not move the reward.
        Stunt stunt = CharacterStunt.ElementAtOrDefault(StuntLevelIndex);
        RewardVideo.Show("UpgradeStunt", "OutOfCoins", () =>
        {
            watched = true;
            if (HasNextLevel(stunt)) userData.addInt(stunt.StuntSaveValue, 1);
            ProgressScreens.ShowStuntUpgraded();
        });
        // True only if the reward came within the call, as without a channel; a later one is still
        // paid by the callback.
        return watched;
    }
}
