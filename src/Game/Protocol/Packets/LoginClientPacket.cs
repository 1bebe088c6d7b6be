namespace Game;

/// <summary>A step of registering or logging in. Its other fields mean what the action says.</summary>
public sealed partial class LoginClientPacket() : NetworkPacket(PacketId.LoginClient)
{
    public LoginAction action { get; set; }
    /// <summary>The puzzle, its solution, the session's token or a <see cref="RequestStatus"/>.</summary>
    public long puzzleId { get; set; }
    public long userId { get; set; }
    public long googleId { get; set; }
    public long facebookId { get; set; }
    /// <summary>A password, a puzzle or a nick.</summary>
    public string pass { get; set; } = "";
}
