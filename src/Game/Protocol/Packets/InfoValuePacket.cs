/*
 * Carries one number, whose meaning depends on the InfoType beside it.
 */
namespace Game;

public sealed partial class InfoValuePacket() : NetworkPacket(PacketId.InfoValue)
{
    public InfoType infoType { get; set; }
    public long values { get; set; }
}
