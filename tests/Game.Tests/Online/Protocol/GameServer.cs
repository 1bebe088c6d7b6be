/*
 * Plays the server for the tests: the constructor registers an answer for each kind of packet with
 * a ScriptedPeer, and On wraps it in a lock and in the chance to hang up instead of replying.
 * Accounts are positions in Passwords counted from FirstId, and saves are kept by account, so a
 * later connection finds what an earlier one left. Tests steer it through Configs, Refusal and the
 * two HangsUp properties, and read the outcome from Passwords, Saves and LoggedIn.
 */
using System.Security.Cryptography;
using System.Text;

namespace Game.Tests;

/// <summary>A peer with accounts, saves and configurations, which it keeps while connections come and go.</summary>
internal sealed class GameServer : IDisposable
{
    private const int Solution = 42, FirstId = 1000;
    private const long Token = 77;

    private readonly Lock guard = new();

    public GameServer()
    {
        On<VersionPacket>(_ => [new VersionPacket { version = PacketHandler.NETWORK_VERSION, sessionToken = Token }]);
        On<LoginClientPacket>(Answer);
        // Gives the full data of the types asked for; the login announces the same entries with
        // empty data.
        On<ClientConfigsPacket>(wanted => [new ClientConfigsPacket
        {
            configs = [.. Configs.Where(config => wanted.configs.Any(entry => entry.configType == config.configType))],
        }]);
        On<SaveDataTamoPacket>(save =>
        {
            // Filed under the account that logged in last, replacing its earlier save.
            Saves[LoggedIn] = save;
            return [];
        });
        On<ClaimPromoCodePacket>(claim => [new ClaimPromoCodePacket { code = claim.code, result = PromoCodeResult.Ok }]);
    }

    public ScriptedPeer Peer { get; } = new();
    public List<string> Passwords { get; } = [];
    public Dictionary<long, SaveDataTamoPacket> Saves { get; } = [];
    public ClientConfigEntry[] Configs { get; set; } = [];
    /// <summary>Says this in place of the next login's result.</summary>
    public LoginClientPacket? Refusal { get; set; }
    public long LoggedIn { get; private set; }

    /// <summary>With the first such packet, or step of the login, the connection ends, perhaps before it has had an effect.</summary>
    public string HangsUpAt { get; set; } = "";
    /// <summary>
    /// True drops the packet without effect; false lets it take effect and loses just the answer.
    /// </summary>
    public bool HangsUpBefore { get; set; }

    public void Dispose() => Peer.Dispose();

    private static string StepOf(NetworkPacket packet) =>
        packet is LoginClientPacket login ? login.action.ToString() : packet.GetType().Name;

    private void On<T>(Func<T, NetworkPacket[]> answer) where T : NetworkPacket, new() => Peer.On((T packet) =>
    {
        lock (guard)
        {
            bool hangUp = StepOf(packet) == HangsUpAt;
            NetworkPacket[] reply = hangUp && HangsUpBefore ? [] : answer(packet);
            if (!hangUp) return reply;
            // Cleared so that one connection dies and the next gets past this step.
            HangsUpAt = "";
            Peer.HangUp();
            return [];
        }
    });

    private NetworkPacket[] Answer(LoginClientPacket request)
    {
        switch (request.action)
        {
            case LoginAction.RequestPuzzle:
                // The hashed text contains the puzzle id sent beside it, -5, and the number that
                // the client has to find.
                byte[] puzzle = SHA512.HashData(Encoding.ASCII.GetBytes(NetworkGeneralEvents.PuzzleSalt + "-5_" + Solution));
                return [new LoginClientPacket { action = request.action, puzzleId = -5, pass = Convert.ToBase64String(puzzle) }];
            case LoginAction.TryRegister when request.puzzleId == Solution:
                Passwords.Add(request.pass);
                // The password is already added, so the first account is 1000 + 1 - 1 = 1000.
                return [new LoginClientPacket { action = LoginAction.RegisterSuccess, userId = FirstId + Passwords.Count - 1, pass = "Nick" }];
            case LoginAction.TryLogin when Refusal is LoginClientPacket refusal:
                // Used up by one login, whatever its password; the next is judged normally.
                Refusal = null;
                return [refusal];
            // Here puzzleId carries the session token from the version answer. An account that
            // does not exist yields null instead of an exception, and the login fails below.
            case LoginAction.TryLogin when request.puzzleId == Token
                && Passwords.ElementAtOrDefault((int)request.userId - FirstId) == request.pass:
                LoggedIn = request.userId;
                return
                [
                    new LoginClientPacket { action = LoginAction.LoginSuccess, userId = request.userId, pass = "Nick" },
                    Saves.GetValueOrDefault(request.userId, new SaveDataTamoPacket()),
                    new ClientConfigsPacket { configs = [.. Configs.Select(config => config with { _data = [] })] },
                ];
            default: return [new LoginClientPacket { action = LoginAction.LoginFail, puzzleId = (long)RequestStatus.BadInput }];
        }
    }
}
