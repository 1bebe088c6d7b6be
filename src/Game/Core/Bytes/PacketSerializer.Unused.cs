// Nothing in the game calls these yet.
namespace Game;

public sealed partial class PacketSerializer
{
    public short readVarInt16() => (short)readVarInt();
}
