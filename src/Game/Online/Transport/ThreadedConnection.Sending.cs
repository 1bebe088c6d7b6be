namespace Game;

/// <summary>This part sends. While one buffer is on its way, the other one takes what comes.</summary>
public sealed partial class ThreadedConnection
{
    private const int SendBufferSize = 10_240;

    private readonly AutoResetEvent sendSignal = new(false);
    private readonly Lock sendLock = new();
    private ByteBuffer sendQueue = new(SendBufferSize), sending = new(SendBufferSize);

    /// <summary>Something has not been given to the system yet.</summary>
    public bool hasUnsentData
    {
        get { lock (sendLock) return sendQueue.count > 0 || sending.count > 0; }
    }

    /// <summary>1 when the bytes wait to be sent, 0 when nothing can be sent now.</summary>
    public int queueSend(byte[] bytes, int offset, int count)
    {
        if (current != ConnectionState.Encrypted) return 0;
        lock (sendLock) sendQueue.append(bytes, offset, count);
        sendSignal.Set();
        return 1;
    }

    private void sendLoop()
    {
        try
        {
            while (running && current == ConnectionState.Encrypted)
            {
                sendSignal.WaitOne();
                while (takeSendBuffer()) sendBuffer();
            }
        }
        // The receiving thread closes the connection.
        catch (Exception e) when (IsLost(e)) { setDisconnected(); }
    }

    private bool takeSendBuffer()
    {
        lock (sendLock)
        {
            if (sendQueue.count == 0) return false;
            (sendQueue, sending) = (sending, sendQueue);
            return true;
        }
    }

    private void sendBuffer()
    {
        SimulateDelay();
        if (tlsStream is null) socket!.Send(sending.arr.AsSpan(0, sending.count));
        else tlsStream.Write(sending.arr, 0, sending.count);
        lock (sendLock) sending.reset();
        if (sleepAfterSend > 0) Thread.Sleep(sleepAfterSend);
    }
}
