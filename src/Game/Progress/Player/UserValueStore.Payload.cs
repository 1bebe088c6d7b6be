using System.Buffers.Binary;

namespace Game;

/// <summary>
/// The saved form: five counts (int32), then the values in their order from key 0 up, whole numbers in few bytes each. Old saves
/// hold fewer values, newer ones perhaps more.
/// </summary>
public partial class UserValueStore
{
    private const int CountBytes = 5 * sizeof(int);

    public virtual byte[] toBytes()
    {
        PacketSerializer writer = new()
        {
            m_data = new ByteBuffer(2 * _intValues.Length + sizeof(float) * _floatValues.Length
                + sizeof(double) * (_doubleValues.Length + _longValues.Length) + 3 * _statValues.Length + CountBytes),
        };
        writer.writeInt32(_intValues.Length);
        writer.writeInt32(_floatValues.Length);
        writer.writeInt32(_doubleValues.Length);
        writer.writeInt32(_longValues.Length);
        writer.writeInt32(_statValues.Length);
        foreach (int value in _intValues) writer.writeVarInt(value);
        foreach (float value in _floatValues) writer.writeFloat(value);
        foreach (double value in _doubleValues) writer.writeDouble(value);
        foreach (long value in _longValues) writer.writeVarInt(value);
        foreach (long value in _statValues) writer.writeVarInt(value);
        return writer.m_data.toArray();
    }

    /// <summary>
    /// Takes over the values, or nothing at all when the bytes do not make sense to the last one. When they were saved does not matter.
    /// </summary>
    public virtual bool fromBytes(byte[] payload, int timestamp)
    {
        PacketSerializer reader = new() { m_readData = payload, m_length = payload.Length };
        int ints = reader.readInt32(), floats = reader.readInt32(), doubles = reader.readInt32();
        int longs = reader.readInt32(), stats = reader.readInt32();
        if (!reader.m_valid || (ints | floats | doubles | longs | stats) < 0) return false;
        long least = (long)ints + sizeof(float) * (long)floats + sizeof(double) * (long)doubles + longs + stats;
        if (least > payload.Length - CountBytes) return false;

        int[] intValues = Read(ints, reader.readVarInt32);
        float[] floatValues = Read(floats, reader.readFloat);
        double[] doubleValues = Read(doubles, reader.readDouble);
        long[] longValues = Read(longs, reader.readVarInt);
        long[] statValues = Read(stats, reader.readVarInt);
        if (!reader.m_valid || reader.m_pos != reader.m_length) return false;

        CopyKnown(intValues, _intValues);
        CopyKnown(floatValues, _floatValues);
        CopyKnown(doubleValues, _doubleValues);
        CopyKnown(longValues, _longValues);
        CopyKnown(statValues, _statValues);
        return true;
    }

    /// <summary>The length of a save that begins with these bytes; 0 when none does.</summary>
    internal static int MeasurePayload(ReadOnlySpan<byte> bytes)
    {
        // No save has 65,536 values of a kind, and none has no whole numbers.
        if (bytes.Length < CountBytes || (bytes[0] | bytes[1]) != 0 || (bytes[2] | bytes[3]) == 0) return 0;
        Span<int> counts = stackalloc int[CountBytes / sizeof(int)];
        for (int i = 0; i < counts.Length; i++)
        {
            counts[i] = BinaryPrimitives.ReadInt32BigEndian(bytes[(i * sizeof(int))..]);
            if (counts[i] is < 0 or > ushort.MaxValue) return 0;
        }
        int at = CountBytes;
        SkipNumbers(bytes, ref at, counts[0]);
        at += counts[1] * sizeof(float) + counts[2] * sizeof(double);
        SkipNumbers(bytes, ref at, counts[3] + counts[4]);
        return at <= bytes.Length ? at : 0;
    }

    /// <summary>The last byte of a number is the one without its highest bit.</summary>
    private static void SkipNumbers(ReadOnlySpan<byte> bytes, ref int at, int count)
    {
        for (; count > 0 && at < bytes.Length; at++)
            if (bytes[at] <= 0x7F) count--;
        if (count > 0) at = bytes.Length + 1;
    }

    private static T[] Read<T>(int count, Func<T> next)
    {
        T[] values = new T[count];
        for (int i = 0; i < count; i++) values[i] = next();
        return values;
    }

    private static void CopyKnown<T>(T[] loaded, T[] values) => Array.Copy(loaded, values, Math.Min(loaded.Length, values.Length));
}
