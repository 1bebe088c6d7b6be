// Nothing in the game calls these yet.
using System.Buffers.Binary;

namespace Game;

public sealed partial class PacketSerializer
{
    public short readVarInt16() => (short)readVarInt();
}
