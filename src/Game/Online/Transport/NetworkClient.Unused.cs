// Nothing in the game calls these yet.
using System.Net.Security;
using System.Net;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;

namespace Game;

public sealed partial class NetworkClient
{
    public string? getConnectedServerIp() => threadedCon?.ipString;

    /// <summary>Abandons the connection without closing it: the server hears no more of the client.</summary>
    public void zombifySocket()
    {
        if (threadedCon?.state == ConnectionState.Encrypted) threadedCon.wantToZombify = true;
        if (con is not NetworkConnection abandoned) return;
        lock (conLock)
        {
            con = null;
            connected = false;
        }
        abandoned.Abandon();
        RemovePending(abandoned);
    }

    /// <summary>Milliseconds since the server was last heard.</summary>
    public int timeSinceLastAlive => Math.Abs(Tools.timeSince(lastAliveTicks));

    /// <summary>Another check of certificates, which judges each kind of error by itself.</summary>
    public static bool ValidateServerCertificate(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors)
    {
        if (instance.Live() is not NetworkClient client) return false;
        if (client.certCheck_IgnoreAllErrors) return true;
        if (chain is null) return false;
        bool trusted = !errors.HasFlag(SslPolicyErrors.RemoteCertificateChainErrors)
            || chain.ChainStatus is [{ Status: X509ChainStatusFlags.UntrustedRoot }] && chain.ChainElements.Count > 1
            && LastCertificateIsTrusted(chain.ChainElements);
        return (trusted || !client.certCheck_RemoteCertificateChainErrors)
            && !(errors.HasFlag(SslPolicyErrors.RemoteCertificateNameMismatch) && client.certCheck_RemoteCertificateNameMismatch)
            && !(errors.HasFlag(SslPolicyErrors.RemoteCertificateNotAvailable) && client.certCheck_RemoteCertificateNotAvailable);
    }
}
