namespace Game;

/// <summary>This part asks the server for things. Each answers whether the request has gone out.</summary>
public abstract partial class NetworkPacketHandler
{
    public bool sendGetHighscores(bool friendsOnly, bool resolveFirst) => NotYet.Answer(false);
    public bool sendAddHighscore(int score) => NotYet.Answer(false);
    public bool sendChangeNick(string nick) => NotYet.Answer(false);
    public bool sendGDPRRequest(GdprRequestPacket packet) => NotYet.Answer(false);
    public bool canTryToClaimPromoCode => NotYet.Answer(false);
    public bool tryClaimPromoCode(string code) => NotYet.Answer(false);

    public bool IsEuropeanUnionCountry(string? code) => NotYet.Answer(false);

    /// <summary>In each frame: sends the request again that had to wait.</summary>
    private void updateSomeIdResolve() => NotYet.Say();
    private void PromoCodeAnswered() => NotYet.Say();
    /// <summary>With the session end all requests that wait for an answer.</summary>
    private void ResetRequests() => NotYet.Say();
}
