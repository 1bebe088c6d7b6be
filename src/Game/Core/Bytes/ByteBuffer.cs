namespace Game;

/// <summary>
/// A growable array of bytes for writers that use it again and again: after one large message it goes back to the array
/// it began with.
/// </summary>
public sealed class ByteBuffer
{
    private readonly byte[] initialArr;

    public ByteBuffer(int capacity) => initialArr = arr = new byte[capacity];

    /// <summary>The storage; its first <see cref="count"/> bytes are in use.</summary>
    public byte[] arr { get; private set; }
    public int count { get; private set; }

    public void append(byte[] src) => append(src.AsSpan());
    public void append(byte[] src, int offset, int length) => append(src.AsSpan(offset, length));

    public void append(ReadOnlySpan<byte> src)
    {
        if (count + src.Length > arr.Length) resize(2 * (count + src.Length));
        src.CopyTo(arr.AsSpan(count));
        count += src.Length;
    }

    /// <summary>Appends the low 8 bits.</summary>
    public void appendByte(int value)
    {
        if (count + 1 > arr.Length) resize(4 * (count + 1));
        arr[count++] = (byte)value;
    }

    public void resize(int newSize)
    {
        byte[] larger = new byte[newSize];
        arr.AsSpan(0, count).CopyTo(larger);
        arr = larger;
    }

    public void reset()
    {
        count = 0;
        arr = initialArr;
    }

    /// <summary>Drops what was appended behind that many bytes.</summary>
    public void cutTo(int length) => count = Math.Min(count, length);

    /// <summary>Takes over what the caller has written into <see cref="arr"/> behind the bytes in use.</summary>
    public void advance(int n)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan((uint)(count + n), (uint)arr.Length, nameof(n));
        count += n;
    }

    /// <summary>The bytes in use; the storage itself when it is exactly full.</summary>
    public byte[] toArray() => count == arr.Length ? arr : arr.AsSpan(0, count).ToArray();
}
