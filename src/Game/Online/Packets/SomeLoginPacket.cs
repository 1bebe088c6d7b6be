/*
 * Carries a network, a status, a token as raw bytes, a text and a number; NetworkGeneralEvents
 * passes an arriving one to the handler's currentSomeLoginHandler, if one is set.
 */
namespace Game;

/// <summary>A login with an account of another network.</summary>
public sealed class SomeLoginPacket() : NetworkPacket(PacketId.SomeLogin)
{
    public SomeNetwork someNetwork { get; set; }
    public sbyte statusCode { get; set; }
    public byte[] token { get; set; } = [];
    public string newPass { get; set; } = "";
    public long newAccRowid { get; set; }

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeByte((int)someNetwork);
        serializer.writeByte(statusCode);
        writeBlock(serializer, token);
        // The length counts two bytes for each char, so a text of more than 16383 chars throws.
        writeText(serializer, newPass);
        serializer.writeInt64(newAccRowid);
    }

    protected override void readFields(PacketSerializer received)
    {
        someNetwork = (SomeNetwork)received.readByte();
        statusCode = (sbyte)received.readByte();
        token = readBlock(received);
        newPass = readText(received);
        newAccRowid = received.readInt64();
    }
}
