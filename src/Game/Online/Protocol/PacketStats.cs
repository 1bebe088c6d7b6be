namespace Game;

public delegate void PacketHook(NetworkPacket packet);

/// <summary>What is known of the packets with one id, and who wants them.</summary>
public sealed class PacketStats
{
    /// <summary>Packets with this id are dropped when they come. Nothing in the game sets it yet.</summary>
    public bool disableReceive { get; set; }
    public int countSent { get; set; }
    public int bytesSent { get; set; }
    public int countReceived { get; set; }
    public int bytesReceived { get; set; }
    /// <summary>Called in place of the handler.</summary>
    public PacketHook? handlerBefore { get; set; }
    /// <summary>Called after the handler.</summary>
    public PacketHook? handlerAfter { get; set; }
}
