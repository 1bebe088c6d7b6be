// Nothing in the game calls these yet.
using System.IO;
using System.Net.Security;
using System.Net.Sockets;
using System.Net;
using System.Security.Authentication;

namespace Game;

public sealed partial class ThreadedConnection
{
    public bool threadAlive => alive;
    public void setStopped() => current = ConnectionState.Stopped;
}
