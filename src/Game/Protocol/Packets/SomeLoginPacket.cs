namespace Game;

/// <summary>A login with an account of another network.</summary>
public sealed partial class SomeLoginPacket() : NetworkPacket(PacketId.SomeLogin)
{
    public SomeNetwork someNetwork { get; set; }
    public sbyte statusCode { get; set; }
    public byte[] token { get; set; } = [];
    public string newPass { get; set; } = "";
    public long newAccRowid { get; set; }
}
