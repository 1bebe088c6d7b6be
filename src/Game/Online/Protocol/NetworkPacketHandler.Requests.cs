using System.Collections.Frozen;
using System.Text;

namespace Game;

/// <summary>This part asks the server for things. Each answers whether the request has gone out.</summary>
public abstract partial class NetworkPacketHandler
{
    internal const int PasswordLength = 20;

    private const int HighscoresOnPage = 10;
    private const float SecondsForPromoCode = 10;

    // Countries of the European Union and what belongs to them, by ISO 3166-1. "??" and nothing stand for a player who may be there.
    private static readonly FrozenSet<string> EuropeanUnion = """
        ?? AD AI AT AW AX BE BG BL BM CW CY CZ DE DK EE ES FI FK FR GB GF GG GI GL GP GR GS HR HU IE IO IT
        JE KY LI LT LU LV MC ME MF MQ MS MT NC NL PF PL PM PN PT RE RO SE SH SI SK SM SX TC TF VA VG WF YT
        """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Append("").ToFrozenSet();

    private bool _waitingForClaimPromoCode;

    /// <summary>Told the server's answer to a login with an account of another network.</summary>
    internal SomeLoginHandler? currentSomeLoginHandler { get; private set; }

    public bool canTryToClaimPromoCode => canSendPackets && !_waitingForClaimPromoCode;

    /// <summary>Among friends those come first whom the server does not know yet, with <paramref name="resolveFirst"/>.</summary>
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

    /// <summary>With the session end all requests that wait for an answer. None of them is sent again.</summary>
    private void ResetRequests()
    {
        _waitingForClaimPromoCode = wantToGetFriendHighscores = false;
        currentSomeLoginHandler = null;
        EndSomeIdResolve();
    }
}
