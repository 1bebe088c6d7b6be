using System.Buffers.Binary;
using System.IO;
using System.Net.Sockets;

namespace Game;

/// <summary>
/// What the TLS stream of a connection reads from and writes to. It hands out one record at a time, so that the TLS stream holds
/// nothing back, and it can tell whether a whole record is there: reading that never has to wait.
/// </summary>
internal sealed class SocketStreamAdapter(Socket socket, int timeout, CancellationToken givenUp) : Stream
{
    private const int HeaderLength = 5, StepMillis = 100;

    // The longest record that a header can announce.
    private readonly byte[] readBytes = new byte[HeaderLength + ushort.MaxValue];
    private int start, end;
    /// <summary>What the TLS stream has not read yet of the record that it has begun.</summary>
    private int rest;

    public override bool CanRead => true;
    public override bool CanWrite => true;
    public override bool CanSeek => false;
    public override long Length => throw new NotSupportedException();
    public override long Position { get => throw new NotSupportedException(); set => throw new NotSupportedException(); }

    /// <summary>Takes in what arrives within the time; false when nothing will come any more.</summary>
    public bool pumpSocket(int milliseconds)
    {
        if (start > 0)
        {
            readBytes.AsSpan(start, end - start).CopyTo(readBytes);
            end -= start;
            start = 0;
        }
        if (end == readBytes.Length || !socket.Poll(TimeSpan.FromMilliseconds(milliseconds), SelectMode.SelectRead)) return true;
        // Readable without anything to read: the other side has closed.
        int count = socket.Receive(readBytes.AsSpan(end));
        end += count;
        return count > 0;
    }

    public bool hasCompleteTlsRecord() => end - start >= HeaderLength && end - start >= RecordLength;

    private int RecordLength => HeaderLength + BinaryPrimitives.ReadUInt16BigEndian(readBytes.AsSpan(start + 3));

    public override int Read(Span<byte> buffer)
    {
        // The TLS stream asks for nothing first, to learn when something is there.
        if (buffer.IsEmpty) return 0;
        if (rest == 0)
        {
            if (!WaitForRecord()) return 0;
            rest = RecordLength;
        }
        int count = Math.Min(buffer.Length, rest);
        readBytes.AsSpan(start, count).CopyTo(buffer);
        start += count;
        rest -= count;
        return count;
    }

    /// <summary>During the handshake the other side takes its time.</summary>
    private bool WaitForRecord()
    {
        long until = Environment.TickCount64 + timeout;
        while (!hasCompleteTlsRecord())
        {
            givenUp.ThrowIfCancellationRequested();
            if (Environment.TickCount64 >= until || !pumpSocket(StepMillis)) return false;
        }
        return true;
    }

    public override void Write(ReadOnlySpan<byte> buffer) => socket.Send(buffer);

    public override int Read(byte[] buffer, int offset, int count) => Read(buffer.AsSpan(offset, count));
    public override void Write(byte[] buffer, int offset, int count) => Write(buffer.AsSpan(offset, count));
    public override void Flush() { }
    public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();
    public override void SetLength(long value) => throw new NotSupportedException();
}
