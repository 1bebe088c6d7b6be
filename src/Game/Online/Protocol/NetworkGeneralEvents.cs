/*
 * Turns each server reply into the next step of the session: the version reply starts the login,
 * which goes by way of a puzzle and registration when there is no account yet. The state lives in
 * ph, the packet handler; this class keeps none of its own. Requests go out through Ask, which
 * pairs each with a time-out under its LoginStep. sendVersion must come first, because its reply
 * brings the session token that the login sends back.
 */
namespace Game;

/// <summary>
/// Runs the login, from the first word on a new connection, and handles the answers that concern the session. Whatever goes wrong ends
/// the connection, and the next one begins anew.
/// </summary>
public sealed partial class NetworkGeneralEvents(NetworkPacketHandler ph)
{
    private const float SecondsForAnswer = 5, SecondsForLogin = 10;

    /// <summary>The first word on a new connection.</summary>
    public void sendVersion() => Ask(SecondsForAnswer, LoginStep.WaitNetworkVersionReply,
        new VersionPacket { version = ph.networkVersion, ticksServer = ph.getProjectUniqueId(), sessionToken = 1 });

    public void onVersionReply(VersionPacket reply)
    {
        ph.customTimeoutList.removeTimeouts(LoginStep.WaitNetworkVersionReply);
        ph.server_version = reply.version;
        ph.SetServerTime(reply.ticksServer);
        // The server's version and clock are stored even if the login does not start, which takes
        // an equal version and a token other than zero.
        if (reply.version != ph.networkVersion || reply.sessionToken == 0) return;
        GameLog.Write(this, GameLogLevel.DNetwork, $"server version ok {reply.version}");
        ph.sessionToken = reply.sessionToken;
        startLogin();
    }

    public void handlePacket_LoginClient(LoginClientPacket reply)
    {
        switch (reply.action)
        {
            case LoginAction.RequestPuzzle:
                onLoginPuzzle(reply);
                break;
            case LoginAction.RegisterFail:
                ph.disconnect();
                break;
            case LoginAction.RegisterSuccess:
                onRegisterSuccess(reply);
                break;
            case LoginAction.LoginSuccess:
                onLoginOk(reply);
                break;
            // Any status but BadInput ends only the connection and leaves the password as it is.
            case LoginAction.LoginFail when reply.puzzleId != (long)RequestStatus.BadInput:
                ph.disconnect();
                break;
            // LoginFail gets here only with BadInput, since the case above takes the rest. The
            // emptied password is then no longer offered as it was.
            case LoginAction.LoginFail or LoginAction.DisconnectMultipleLogins:
                ph.userPassword = "";
                ph.loginFailed_wrongPass(reply);
                ph.reset();
                ph.disconnect();
                break;
            case LoginAction.MaintenanceMode:
                ph.serverInMaintenanceMode(reply);
                break;
        }
    }

    public void handlePacket_InfoValue(InfoValuePacket reply)
    {
        // The country code comes packed into the long itself; other kinds of value are ignored
        // here.
        if (reply.infoType == InfoType.GeoIPLookup) ph.isoCountryCode = StringPacker.unpackString(reply.values);
    }

    /// <summary>
    /// Without a handler the reply is dropped.
    /// </summary>
    public void handlePacket_SomeLogin(SomeLoginPacket reply) => ph.currentSomeLoginHandler?.Invoke(reply);

    public void handlePacket_ResolveSomeId(ResolveSomeIdPacket reply) => ph.SomeIdsResolved(reply);
    /// <summary>
    /// The content of the reply is not read; its arrival alone lets the waiting highscores go.
    /// </summary>
    public void onFriendIdsResolved(NetworkPacket reply) => ph.SendWaitingHighscores();

    /// <summary>The server has deleted the player's data, or could not: nothing more is sent until the next start.</summary>
    public void handlePacket_GDPRRequest(GdprRequestPacket reply)
    {
        bool isOver = reply.responseStatus is GdprRequestPacket.DeleteDataOk or GdprRequestPacket.DeleteDataError;
        // Replies to other requests, and any status but the two final ones, change nothing, nor
        // does a reply that finds the node inactive.
        if (reply.requestType != GdprRequestPacket.DeleteData || !isOver || !ph.Node.ActiveInTree) return;
        NetworkClient.instance!.onHold = true;
        ph.disconnect();
        ph.Node.SetParent(null);
        ph.Node.Active = false;
    }

    /// <summary>Without its password an account is of no use.</summary>
    private bool HasAccount => ph.getMainAccountId() >= NetworkPacketHandler.VALID_USERID && ph.getMainAccountPass() != "";

    private void startLogin()
    {
        if (HasAccount) sendLogin();
        else Ask(SecondsForAnswer, LoginStep.RequestPuzzle, new LoginClientPacket { action = LoginAction.RequestPuzzle });
    }

    /// <summary>
    /// In this action puzzleId carries the session token from the version reply, not a puzzle.
    /// </summary>
    private void sendLogin() => Ask(SecondsForLogin, LoginStep.TryLogin, new LoginClientPacket
    {
        action = LoginAction.TryLogin, userId = ph.getMainAccountId(), pass = ph.getMainAccountPass(), puzzleId = ph.sessionToken,
    });

    private void onLoginOk(LoginClientPacket reply)
    {
        ph.userId = reply.userId;
        ph.googleId = reply.googleId;
        ph.facebookId = reply.facebookId;
        // A successful login brings the nick in pass, so this must not be taken for a password.
        ph.userNick = reply.pass;
        GameLog.Write(this, GameLogLevel.DNetwork,
            $"login ok. userId {ph.userId} google {ph.googleId} fb {ph.facebookId} country {ph.isoCountryCode}");
        LoadBalancerClient.numLoops = 0;
        // The player's save, which follows, ends the login.
        ph.loginOk(reply);
    }

    /// <summary>
    /// Time-outs add up and do not replace each other: asking twice for one step leaves two
    /// entries, the older of which can still expire, until removeTimeouts drops both.
    /// </summary>
    private void Ask(float seconds, LoginStep step, NetworkPacket request)
    {
        ph.send(request);
        ph.customTimeoutList.addTimeout(seconds, step);
    }
}
