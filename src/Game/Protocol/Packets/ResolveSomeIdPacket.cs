namespace Game;

/// <summary>Asks which users of the server have these accounts of another network, and brings the answer.</summary>
public sealed partial class ResolveSomeIdPacket() : NetworkPacket(PacketId.ResolveSomeId)
{
    public SomeNetwork someNetwork { get; set; }
    public RequestStatus status { get; set; }
    public SomeIdRef[] accounts { get; set; } = [];
    /// <summary>The ids of all accounts in one piece, in UTF-8.</summary>
    public byte[] someIds { get; set; } = [];
}
