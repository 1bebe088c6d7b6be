/*
 * Checks the bytes that PacketSerializer writes, that they read back, and what happens when bytes
 * are missing. Writing goes into m_data; reading takes m_readData from m_pos up to m_length. A
 * failed read gives an empty value and sets m_valid to false instead of throwing. NetworkPacket
 * builds on this with a header in front of the fields, which the small Note packet tries out.
 */
namespace Game.Tests;

public class PacketSerializerTests
{
    /// <summary>
    /// Fixed numbers have their highest byte first, strings are UTF-16 with the low byte first and
    /// no length. A VarInt folds the sign into the lowest bit and then writes 7 bits at a time,
    /// lowest first, with the top bit set while more follow. So 300 becomes 600 = 4 * 128 + 88,
    /// which is D8 04, and -65 becomes 129, which is 81 01.
    /// </summary>
    public static TheoryData<string, Action<PacketSerializer>> Written => new()
    {
        { "FF", s => s.writeByte(-1) },
        { "FFFE", s => s.writeInt16(-2) },
        { "00000001", s => s.writeInt32(1) },
        { "0102030405060708", s => s.writeInt64(0x0102030405060708) },
        { "3F800000", s => s.writeFloat(1) },
        { "3FF0000000000000", s => s.writeDouble(1) },
        { "41006200", s => s.writeStringBytes("Ab") },
        { "", s => s.writeStringBytes("") },
        { "00", s => s.writeVarInt(0) },
        { "01", s => s.writeVarInt(-1) },
        { "02", s => s.writeVarInt(1) },
        { "8001", s => s.writeVarInt(64) },
        { "8101", s => s.writeVarInt(-65) },
        { "D804", s => s.writeVarInt(300) },
        { "FEFFFFFFFFFFFFFFFF01", s => s.writeVarInt(long.MaxValue) },
        { "FFFFFFFFFFFFFFFFFF01", s => s.writeVarInt(long.MinValue) },
    };

    [Theory, MemberData(nameof(Written))]
    public void Values_have_these_bytes(string bytes, Action<PacketSerializer> write)
    {
        // Room for one byte makes longer values grow the buffer while they are written.
        PacketSerializer serializer = new() { m_data = new ByteBuffer(1) };
        write(serializer);
        Assert.Equal(bytes, Convert.ToHexString(serializer.m_data.toArray()));
    }

    [Fact]
    public void What_was_written_reads_back_to_the_last_byte()
    {
        PacketSerializer writer = new() { m_data = new ByteBuffer(16) };
        writer.writeByte(200);
        writer.writeInt16(short.MinValue);
        writer.writeInt32(int.MinValue);
        writer.writeInt64(long.MinValue);
        writer.writeFloat(-0.1f);
        writer.writeDouble(1e300);
        writer.writeVarInt(long.MinValue);
        writer.writeVarInt(-5);
        writer.writeVarInt(short.MaxValue);
        writer.writeStringBytes("牛 ß");
        writer.writeBytes([1, 2]);

        // The bytes carry no types, so the reads must come in exactly the order of the writes.
        PacketSerializer reader = Reader(writer.m_data.toArray());
        Assert.Equal(200, reader.readByte());
        Assert.Equal(short.MinValue, reader.readInt16());
        Assert.Equal(int.MinValue, reader.readInt32());
        Assert.Equal(long.MinValue, reader.readInt64());
        Assert.Equal(-0.1f, reader.readFloat());
        Assert.Equal(1e300, reader.readDouble());
        Assert.Equal(long.MinValue, reader.readVarInt());
        Assert.Equal(-5, reader.readVarInt32());
        Assert.Equal(short.MaxValue, reader.readVarInt16());
        // The length is in bytes, not characters: three characters of two bytes each.
        Assert.Equal("牛 ß", reader.readStringBytes(6));
        Assert.Equal([1, 2], reader.readBytes(2));
        Assert.Equal((true, reader.m_length), (reader.m_valid, reader.m_pos));
    }

    [Fact]
    public void A_value_that_is_cut_off_reads_as_nothing_and_takes_no_bytes()
    {
        PacketSerializer reader = Reader([1, 2, 3]);
        // Four bytes are needed and three are there, so the position stays at 0.
        Assert.Equal(0, reader.readInt32());
        Assert.Equal((false, 0), (reader.m_valid, reader.m_pos));
        Assert.Equal(1, reader.readByte());
        // A later read may succeed, but m_valid stays false. One look at it after the last read is
        // therefore enough.
        Assert.False(reader.m_valid);

        // Both bytes in the window say that more follow, and the third lies outside, though the
        // array has it. The value is 0, and the position stands at 1 here.
        reader = Reader([0x80, 0x80, 1], window: 2);
        Assert.Equal(0, reader.readVarInt());
        Assert.Equal((false, 1), (reader.m_valid, reader.m_pos));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    [InlineData(4, false)]
    [InlineData(int.MaxValue, false)]
    public void Lengths_that_the_bytes_do_not_hold_are_refused(int count, bool valid)
    {
        PacketSerializer reader = Reader([1, 2, 3]);
        // Two bytes are left from here. A count of int.MaxValue added to the position would
        // overflow, so the test also guards against a check that adds the two.
        reader.m_pos = 1;
        Assert.Empty(reader.readBytes(count));
        Assert.Equal("", reader.readStringBytes(count));
        Assert.Equal((valid, 1), (reader.m_valid, reader.m_pos));
    }

    /// <summary>
    /// The smallest packet with a field: eight bytes behind the header.
    /// </summary>
    private sealed class Note() : NetworkPacket(PacketId.Ping)
    {
        public long Ticks { get; set; }
        protected override void writeFields(PacketSerializer serializer) => serializer.writeInt64(Ticks);
        protected override void readFields(PacketSerializer received) => Ticks = received.readInt64();
    }

    [Fact]
    public void A_packet_carries_its_own_length_wherever_it_begins()
    {
        PacketSerializer writer = new() { m_data = new ByteBuffer(8) };
        new Note { Ticks = 2 }.writePacket(writer);
        new Note { Ticks = 3 }.writePacket(writer);
        // The length counts itself: 4 bytes of length, 2 of id and 8 of Ticks make 14, or 0E. The
        // second packet says 14 too, not 28, so the length is measured from where the packet
        // begins.
        Assert.Equal("0000000E0001" + "0000000000000002" + "0000000E0001" + "0000000000000003",
            Convert.ToHexString(writer.m_data.toArray()));

        Note read = new();
        PacketSerializer reader = Reader(writer.m_data.toArray());
        // This skips the first packet, so reading has to work from a position other than 0.
        reader.m_pos = 14;
        read.readPacket(reader);
        Assert.Equal((3L, 14, true), (read.Ticks, read.m_len, read.m_valid));
    }

    /// <summary>
    /// A window shorter than the array stands for data that ends early, while the bytes behind it
    /// still exist.
    /// </summary>
    private static PacketSerializer Reader(byte[] bytes, int? window = null) =>
        new() { m_readData = bytes, m_length = window ?? bytes.Length };
}
