namespace Game;

/// <summary>What the number of an <see cref="InfoValuePacket"/> means.</summary>
public enum InfoType : short
{
    None = 0, FullSyncSize, BytesWaitingFullsync, RequestFullSyncData, SaveDataClosed, SetLargerSocketTimeout, NewHighscore,
    NewHighscoreAdded = 7, GeoIPLookup,
}
