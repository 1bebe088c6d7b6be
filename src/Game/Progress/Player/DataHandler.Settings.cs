namespace Game;

public sealed partial class DataHandler
{
    // Saved the other way round, so that everything is on for a new player.
    public bool isEffectSoundsEnabled
    {
        get => !userData.getFlag(SaveFlagId.SoundsMuted);
        set => userData.setFlag(SaveFlagId.SoundsMuted, !value);
    }

    public bool isMusicEnabled
    {
        get => !userData.getFlag(SaveFlagId.MusicMuted);
        set => userData.setFlag(SaveFlagId.MusicMuted, !value);
    }

    public bool IsNotificationsEnabled
    {
        get => !userData.getFlag(SaveFlagId.NotificationsDisabled);
        set => userData.setFlag(SaveFlagId.NotificationsDisabled, !value);
    }

    // No adverts come by themselves in this game.
    public bool HasNoAds => true;

    public bool ShouldInterstitialBeShown => Configs.RunCountForForcedAd < 1
        || userData.getStat(StatId.CountRuns) >= userData.getInt(SaveItemId.AdWatchedOnRunNumber) + Configs.RunCountForForcedAd;
}
