namespace Game;

/// <summary>What a packet is. The server knows it by this number.</summary>
public enum PacketId : ushort
{
    None = 0, Ping, Pong, Version, LoginClient, LoginServer, SyncServerInfo, SyncClientInfo, SyncClientInfos, InfoValue,
    TimeoutClients = 10, AdminCommand, SettingIntList, PingAdmin, GetLogs, SomeLogin, ManageClan, ClanList, SaveData, SaveChange,
    BossPassed = 20, GetBossDifficulty, GetBossDifficultyReply, SaveDataItems, ClientConfigs, Large, ClaimPromoCode, SaveDataOther,
    GetHighscores = 28, ResolveSomeId, GDPRRequest, SaveDataTamo, MAX,
}
