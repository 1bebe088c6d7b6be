namespace Game;

/// <summary>What the number of an <see cref="InfoValuePacket"/> means.</summary>
public enum InfoType : short
{
    None = 0,
    FullSyncSize = 1,
    BytesWaitingFullsync = 2,
    RequestFullSyncData = 3,
    SaveDataClosed = 4,
    SetLargerSocketTimeout = 5,
    NewHighscore = 6,
    NewHighscoreAdded = 7,
    GeoIPLookup = 8,
}
