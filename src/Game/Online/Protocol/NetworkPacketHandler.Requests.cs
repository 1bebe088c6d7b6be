namespace Game;

/// <summary>This part asks for the players' scores, and keeps which other requests wait for an answer.</summary>
public abstract partial class NetworkPacketHandler
{
    internal const int PasswordLength = 20;

    private const int HighscoresOnPage = 10;

    private bool _waitingForClaimPromoCode;

    /// <summary>Told the server's answer to a login with an account of another network.</summary>
    internal SomeLoginHandler? currentSomeLoginHandler { get; private set; }

    /// <summary>
    /// Answers whether the request has gone out. With <paramref name="resolveFirst"/> the server is first asked about friends that it does
    /// not know yet.
    /// </summary>
    public bool sendGetHighscores(bool friendsOnly, bool resolveFirst)
    {
        if (!friendsOnly) return send(new GetHighscoresPacket { count = HighscoresOnPage, extraUserId = userId });
        if (resolveFirst && ResolveFriends()) return true;
        return send(new GetHighscoresPacket
        {
            count = HighscoresOnPage, friendsOnly = 1,
            highscores = [.. listFacebookFriends.Select(friend =>
                new HighscoreRow { userId = getDatabaseIdOfSomeAccout(SomeNetwork.Facebook, friend.someAccountId) })],
        });
    }

    private void PromoCodeAnswered()
    {
        _waitingForClaimPromoCode = false;
        customTimeoutList.removeTimeouts(LoginStep.PromoCode);
    }

    /// <summary>Ends all requests that wait for an answer, as the session does. None of them is sent again.</summary>
    private void ResetRequests()
    {
        _waitingForClaimPromoCode = wantToGetFriendHighscores = false;
        currentSomeLoginHandler = null;
        EndSomeIdResolve();
    }
}
