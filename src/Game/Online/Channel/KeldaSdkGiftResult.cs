namespace Game;

/// <summary>Where the answers to gift codes end: the channel shows them itself.</summary>
public sealed class KeldaSdkGiftResult : IOnGiftResult
{
    public void OnGiftResult(bool success, int count, string productName) { }
}
