namespace Varnel.Base;

/// <summary>Keeps the player's data, and counts his sessions.</summary>
public abstract partial class DataHandlerBase : Component
{
    public UserValueStore userValueStore { get; set; } = null!;
    public bool _sessionOpenOnce { get; set; }

    public void OpenSession() => NotYet.Say();
    public void savePlayerData(bool quitting, bool clearRunStatistics, bool commitRunStatistics, bool async, bool sendToServer,
        bool disconnect) =>
        NotYet.Say();
    /// <summary>Brings old data up to date and answers its new version.</summary>
    public int initUserData(int savedVersion) => NotYet.Answer(0);
    public int getSecondsSinceFirstLaunch() => NotYet.Answer(0);
    public int getHoursSinceFirstLaunch() => NotYet.Answer(0);
    public int getDaysSinceFirstLaunch() => NotYet.Answer(0);
    public bool IsNotificationPersmissionGiven => NotYet.Answer(false);
    public void SetIntRange(SaveItemId first, SaveItemId last, int value) => NotYet.Say();
    public void SetFlagRange(SaveFlagId first, SaveFlagId last, bool value) => NotYet.Say();
}
