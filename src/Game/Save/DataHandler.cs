namespace Game;

/// <summary>What the player owns and has reached.</summary>
public sealed partial class DataHandler : DataHandlerBase
{
    public static DataHandler? instance { get; private set; }

    public UserData userData { get; set; } = new();
    public LeaderboardOpponent[] opponents { get; set; } = [];
    // A stunt upgrade that waits for the end of a video.
    public int StuntLevelIndex { get; set; }
    public Stunt[]? CharacterStunt { get; set; }

    public UserData getUserData() => userData;
    public void checkUserData() => NotYet.Say();
    public void SendSaveToServer() => NotYet.Say();

    protected override void OnCreate()
    {
        instance = this;
        userValueStore = userData;
    }
}
