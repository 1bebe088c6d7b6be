using System.Collections.Concurrent;
using System.Net.Sockets;

namespace Game;

/// <summary>Sockets that stay open without a word. Nobody else holds them, and the garbage collector would close them.</summary>
internal static class AbandonedSockets
{
    private static readonly ConcurrentBag<Socket> Kept = [];

    public static void Keep(Socket socket)
    {
        Kept.Add(socket);
        try { socket.Shutdown(SocketShutdown.Receive); }
        catch (SocketException) { /* It is lost already. */ }
    }
}
