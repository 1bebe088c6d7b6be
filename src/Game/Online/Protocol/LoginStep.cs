namespace Game;

/// <summary>What the server has been asked for when a time-out runs.</summary>
public enum LoginStep
{
    None = 0, WaitNetworkVersionReply, RequestPuzzle, TryLogin, TryRegister, RequestClientConfigs, PromoCode, MAX,
}
