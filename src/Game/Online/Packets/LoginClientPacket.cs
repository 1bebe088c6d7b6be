namespace Game;

/// <summary>A step of registering or logging in. Its other fields mean what the action says.</summary>
public sealed class LoginClientPacket() : NetworkPacket(PacketId.LoginClient)
{
    public LoginAction action { get; set; }
    /// <summary>The puzzle, its solution, the session's token or a <see cref="RequestStatus"/>.</summary>
    public long puzzleId { get; set; }
    public long userId { get; set; }
    public long googleId { get; set; }
    public long facebookId { get; set; }
    /// <summary>A password, a puzzle or a nick.</summary>
    public string pass { get; set; } = "";

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeByte((int)action);
        serializer.writeInt64(puzzleId);
        serializer.writeInt64(userId);
        serializer.writeInt64(googleId);
        serializer.writeInt64(facebookId);
        writeText(serializer, pass);
    }

    protected override void readFields(PacketSerializer received)
    {
        action = (LoginAction)received.readByte();
        puzzleId = received.readInt64();
        userId = received.readInt64();
        googleId = received.readInt64();
        facebookId = received.readInt64();
        pass = readText(received);
    }
}
