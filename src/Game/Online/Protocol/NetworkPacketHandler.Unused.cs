// Nothing in the game calls these yet.
using System.Collections.Frozen;
using System.Text;

namespace Game;

public abstract partial class NetworkPacketHandler
{
    private const float SecondsForPromoCode = 10;

    // Countries of the European Union and what belongs to them, by ISO 3166-1. "??" and nothing stand for a player who may be there.
    private static readonly FrozenSet<string> EuropeanUnion = """
        ?? AD AI AT AW AX BE BG BL BM CW CY CZ DE DK EE ES FI FK FR GB GF GG GI GL GP GR GS HR HU IE IO IT
        JE KY LI LT LU LV MC ME MF MQ MS MT NC NL PF PL PM PN PT RE RO SE SH SI SK SM SX TC TF VA VG WF YT
        """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Append("").ToFrozenSet();

    /// <summary>The server speaks a newer version than this game.</summary>
    public bool needToUpdate => server_versionLast != 0 && server_versionLast != networkVersion;

    /// <summary>The player is logged in, and the server's configurations have arrived.</summary>
    public bool isLoggedIn => canSendPackets && clientConfigsReceived;

    /// <summary>The server's clock in seconds since 1970.</summary>
    public int GetServerTimeInIntFormatMinusEpoch() => (int)((getTicksServer() - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond);

    public float elapsedSinceServerTicks(long ticks) => (getTicksServer() - ticks) / TimeSpan.TicksPerMillisecond / 1000f;

    public static bool IsEuropeanUnionCountry(string? code) => code is not null && EuropeanUnion.Contains(code);

    public bool sendAddHighscore(int score) => send(new InfoValuePacket { infoType = InfoType.NewHighscore, values = score });
    public bool sendChangeNick(string nick) => send(new LoginClientPacket { action = LoginAction.TryChangeNick, pass = nick });
    public bool sendGDPRRequest(GdprRequestPacket packet) => send(packet);

    public bool canTryToClaimPromoCode => canSendPackets && !_waitingForClaimPromoCode;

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
}
