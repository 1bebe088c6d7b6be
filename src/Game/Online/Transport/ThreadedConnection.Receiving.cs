/*
 * Serves a ready connection on its own thread: receiveStep waits briefly for data, readAvailable
 * reads it and passes it to parsePackets. Plain connections read straight from the socket, TLS
 * ones only once a whole record has arrived. Setting the state to Disconnected ends the loops here
 * and in connectionLoop.
 */
using System.Net.Sockets;

namespace Game;

/// <summary>This part receives.</summary>
public sealed partial class ThreadedConnection
{
    private const int FrameBufferSize = 307_200, LongestRecord = 16_384;

    private byte[] receiveBuffer = [];
    private int receiveFill;
    private byte[] record = [];

    private void receiveStep()
    {
        if (zombify)
        {
            // The socket stays open and silent; the server finds out by itself.
            AbandonedSockets.Keep(socket!);
            // Ends connectionLoop; closeConnection then leaves the socket open, because zombify is
            // set.
            stop();
        }
        else if (doubleStream is null)
        {
            if (socket!.Poll(TimeSpan.FromMilliseconds(WaitMillis), SelectMode.SelectRead)) readAvailable();
        }
        else
        {
            if (!doubleStream.pumpSocket(WaitMillis)) setDisconnected();
            while (current == ConnectionState.Encrypted && doubleStream.hasCompleteTlsRecord()) readAvailable();
        }
    }

    private void readAvailable()
    {
        if (receiveBuffer.Length == 0)
        {
            receiveBuffer = new byte[FrameBufferSize];
            // Holds a whole record, so that nothing of it stays behind in the stream.
            record = new byte[LongestRecord];
        }
        int count = tlsStream is null ? socket!.Receive(record) : tlsStream.Read(record);
        if (count == 0) setDisconnected();
        else SimulateDelay();
        // A record may exceed the room left. With 300,000 of 307,200 bytes filled, 7,200 go in
        // first; parsePackets then removes whole packets or enlarges the buffer, and the rest
        // follows.
        for (int taken = 0; taken < count && current == ConnectionState.Encrypted;)
        {
            int part = Math.Min(count - taken, receiveBuffer.Length - receiveFill);
            record.AsSpan(taken, part).CopyTo(receiveBuffer.AsSpan(receiveFill));
            receiveFill += part;
            taken += part;
            if (!parsePackets(this, ref receiveFill, ref receiveBuffer)) setDisconnected();
        }
    }
}
