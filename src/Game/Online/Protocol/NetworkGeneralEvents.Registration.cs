/*
 * Registers in three steps: the server's puzzle goes to a LoginPuzzleSolver, its result goes back
 * with a random password, and success leads on to the login. The attempt under way is held in
 * ph.puzzleSolver.
 */
namespace Game;

/// <summary>This part makes an account for a new player. The server has him work for it first.</summary>
public sealed partial class NetworkGeneralEvents
{
    // The server knows the same text.
    internal const string PuzzleSalt = "Fenwold's gate opens to workers";
    private const int MostTries = 60_000;

    public void onPuzzleSolved()
    {
        LoginPuzzleSolver solver = ph.puzzleSolver!;
        ph.puzzleSolver = null;
        // A solver whose keepalive was cleared has been given up, so its result is not sent.
        if (!solver.keepalive) return;
        if (solver.iters == 0)
        {
            ph.disconnect();
            return;
        }
        // Kept here because the success reply is read only for an id and a nick.
        ph.userPassword = ByteOrderUtil.randomAlphanumeric(NetworkPacketHandler.PasswordLength);
        Ask(SecondsForAnswer, LoginStep.TryRegister,
            new LoginClientPacket { action = LoginAction.TryRegister, puzzleId = solver.iters, pass = ph.userPassword });
    }

    private void onLoginPuzzle(LoginClientPacket reply)
    {
        // A second puzzle during an attempt stops the solver and ends the connection.
        if (ph.puzzleSolver is not null)
        {
            ph.puzzleSolver.keepalive = false;
            ph.puzzleSolver = null;
            ph.disconnect();
            return;
        }
        ph.customTimeoutList.removeTimeouts(LoginStep.RequestPuzzle);
        // A puzzleId of 42 gives the prefix 42_ in any culture.
        string prefix = reply.puzzleId.ToString(CultureInfo.InvariantCulture) + "_";
        ph.puzzleSolver = new LoginPuzzleSolver(PuzzleSalt, prefix, reply.pass, MostTries);
        ph.puzzleSolver.Start();
    }

    private void onRegisterSuccess(LoginClientPacket reply)
    {
        ph.customTimeoutList.removeTimeouts(LoginStep.TryRegister);
        ph.userId = reply.userId;
        ph.userNick = reply.pass;
        if (!HasAccount) ph.registerOk(reply);
        sendLogin();
    }
}
