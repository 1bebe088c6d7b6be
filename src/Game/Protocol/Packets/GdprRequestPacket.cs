namespace Game;

/// <summary>A request about somebody's personal data, or the answer to it.</summary>
public sealed partial class GdprRequestPacket() : NetworkPacket(PacketId.GDPRRequest)
{
    public int requestType { get; set; }
    public int responseStatus { get; set; }
    public long userId { get; set; }
    public string text { get; set; } = "";
    public GdprDataField[] dataFields { get; set; } = [];

    public sealed class GdprDataField
    {
        public int fieldType { get; set; }
        public byte[] rawData { get; set; } = [];
    }
}
