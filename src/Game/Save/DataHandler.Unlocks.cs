/*
 * Covers what is open to the player, how far the tutorials are, and the switches for sound, music
 * and notifications. Only the switches keep a value here; the rest goes to NotYet.
 */
namespace Game;

public sealed partial class DataHandler
{
    public bool IsSiteUnlocked(Site site) => NotYet.Answer(false);
    public void UnlockSites() => NotYet.Say();
    public void UnlockPowerUps() => NotYet.Say();
    public void UnlockAllCharacters() => NotYet.Say();
    public void TryUnlockAll() => NotYet.Say();

    /// <summary>Whether the tutorial is done; makes the tutorial system when it is not.</summary>
    public bool CheckTutorial() => NotYet.Answer(false);
    public void CheckGlideTutorial() => NotYet.Say();
    public void GlideTutorialDone(bool done) => NotYet.Say();
    public bool IsStuntTutorialDone => NotYet.Answer(false);
    public void SetStuntTutorialDone(bool done) => NotYet.Say();
    public bool CheckIfFirstCollision() => NotYet.Answer(false);

    /// <summary>
    /// These switches say enabled, while the flags SoundsMuted, MusicMuted and
    /// NotificationsDisabled say the opposite.
    /// </summary>
    public bool isEffectSoundsEnabled { get; set; } = true;
    public bool isMusicEnabled { get; set; } = true;
    public bool IsNotificationsEnabled { get; set; } = true;
}
