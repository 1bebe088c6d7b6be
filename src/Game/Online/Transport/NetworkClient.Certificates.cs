using System.Net.Security;
using System.Security.Authentication;
using System.Security.Cryptography.X509Certificates;

namespace Game;

/// <summary>
/// This part decides which server is trusted: one whose certificate the system knows, or one that the game's own authority has
/// signed. In both cases it must bear the server's name.
/// </summary>
public sealed partial class NetworkClient
{
    // Which errors of a server's certificate count.
    public bool certCheck_RemoteCertificateNotAvailable { get; set; } = true;
    public bool certCheck_RemoteCertificateChainErrors { get; set; } = true;
    public bool certCheck_RemoteCertificateNameMismatch { get; set; } = true;
    /// <summary>For development: every server will do.</summary>
    public bool certCheck_IgnoreAllErrors { get; set; }

    internal static X509Certificate2 pinnedRootCertificate
    {
        get => field ??= X509Certificate2.CreateFromPem(ServerAuthority.Root);
        set;
    }

    internal static X509Certificate2 pinnedIntermediateCertificate
    {
        get => field ??= X509Certificate2.CreateFromPem(ServerAuthority.Intermediate);
        set;
    }

    /// <summary>The check of all connections, on the thread that connects.</summary>
    public static bool certValidation_tls1_0(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors)
    {
        if (errors == SslPolicyErrors.None) return true;
        if (instance.Live() is not NetworkClient client) return false;
        if (client.certCheck_IgnoreAllErrors) return true;
        if (errors.HasFlag(SslPolicyErrors.RemoteCertificateNameMismatch) && client.certCheck_RemoteCertificateNameMismatch) return false;
        if ((errors & ~SslPolicyErrors.RemoteCertificateNameMismatch) == 0) return true;
        bool mustBeKnown = client.certCheck_RemoteCertificateNotAvailable && client.certCheck_RemoteCertificateChainErrors;
        return !mustBeKnown || chain is not null && certificate is X509Certificate2 server && IsSignedByAuthority(server);
    }

    public static bool LastCertificateIsTrusted(X509ChainElementCollection elements) => IsSame(elements[^1], pinnedRootCertificate);

    internal static SslClientAuthenticationOptions TlsOptions(string host, SslProtocols protocols) => new()
    {
        TargetHost = host, EnabledSslProtocols = protocols, CertificateRevocationCheckMode = X509RevocationMode.NoCheck,
        AllowTlsResume = false, AllowRenegotiation = false,
    };

    /// <summary>The chain has to be the server, the intermediate and the root, and nothing else.</summary>
    private static bool IsSignedByAuthority(X509Certificate2 server)
    {
        using X509Chain chain = new();
        chain.ChainPolicy.TrustMode = X509ChainTrustMode.CustomRootTrust;
        chain.ChainPolicy.CustomTrustStore.Add(pinnedRootCertificate);
        chain.ChainPolicy.ExtraStore.Add(pinnedIntermediateCertificate);
        chain.ChainPolicy.RevocationMode = X509RevocationMode.NoCheck;
        chain.ChainPolicy.DisableCertificateDownloads = true;
        return chain.Build(server) && chain.ChainElements.Count == 3
            && IsSame(chain.ChainElements[1], pinnedIntermediateCertificate) && LastCertificateIsTrusted(chain.ChainElements);
    }

    private static bool IsSame(X509ChainElement element, X509Certificate2 pinned) =>
        element.Certificate.RawDataMemory.Span.SequenceEqual(pinned.RawDataMemory.Span);
}
