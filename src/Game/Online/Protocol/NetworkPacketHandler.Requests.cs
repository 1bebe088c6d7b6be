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

    public static bool IsEuropeanUnionCountry(string? code) => code is not null && EuropeanUnion.Contains(code);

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

    public bool sendAddHighscore(int score) => send(new InfoValuePacket { infoType = InfoType.NewHighscore, values = score });
    public bool sendChangeNick(string nick) => send(new LoginClientPacket { action = LoginAction.TryChangeNick, pass = nick });
    public bool sendGDPRRequest(GdprRequestPacket packet) => send(packet);

    public bool tryClaimPromoCode(string code)
    {
        if (!canTryToClaimPromoCode || !send(new ClaimPromoCodePacket { code = code })) return false;
        _waitingForClaimPromoCode = true;
        customTimeoutList.addTimeout(SecondsForPromoCode, LoginStep.PromoCode);
        return true;
    }

    /// <summary>Logs in with an account of another network, once in a session.</summary>
    public bool sendSomeLogin(SomeNetwork network, string token, SomeLoginHandler handler)
    {
        if (!canSendPackets || currentSomeLoginHandler is not null) return false;
        string password = ByteOrderUtil.randomAlphanumeric(PasswordLength);
        if (!send(new SomeLoginPacket { someNetwork = network, token = Encoding.ASCII.GetBytes(token), newPass = password })) return false;
        currentSomeLoginHandler = handler;
        return true;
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
