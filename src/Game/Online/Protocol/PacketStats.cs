namespace Game;

public delegate void PacketHook(NetworkPacket packet);

/// <summary>What is known of the packets with one id, and who wants them.</summary>
public sealed class PacketStats
{
    /// <summary>They are dropped.</summary>
    public bool disableReceive { get; set; }
    public int countSent { get; set; }
    public int bytesSent { get; set; }
    public int countReceived { get; set; }
    public int bytesReceived { get; set; }
    /// <summary>In place of the handler.</summary>
    public PacketHook? handlerBefore { get; set; }
    /// <summary>After whoever has handled it.</summary>
    public PacketHook? handlerAfter { get; set; }
}
