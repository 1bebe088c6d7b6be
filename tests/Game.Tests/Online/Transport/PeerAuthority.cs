/*
 * Builds a chain of ECDSA certificates in memory, from a root over an intermediate to a leaf for
 * localhost, and packs the leaf with its intermediate into the context that a TLS server presents.
 * Static initialisers run from top to bottom, so the dates must stand first and each issuer above
 * what it signs.
 */
using System.Net;
using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Game.Tests;

/// <summary>Certificates like those of the game servers, made anew for each run of the tests.</summary>
internal static class PeerAuthority
{
    private static readonly DateTimeOffset From = DateTimeOffset.UtcNow.AddDays(-1), To = From.AddDays(30);

    public static X509Certificate2 Root { get; } = Make("Root", null);
    public static X509Certificate2 Intermediate { get; } = Make("Game servers", Root);
    /// <summary>For "localhost" and nothing else.</summary>
    public static SslStreamCertificateContext Certificate { get; } =
        SslStreamCertificateContext.Create(Make("localhost", Intermediate, isServer: true), [Intermediate], offline: true);

    private static X509Certificate2 Make(string name, X509Certificate2? issuer, bool isServer = false)
    {
        ECDsa key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        CertificateRequest request = new("CN=" + name, key, HashAlgorithmName.SHA256);
        // Issuers are marked as authorities and the leaf is not, so the leaf cannot sign anything
        // further.
        request.CertificateExtensions.Add(new X509BasicConstraintsExtension(!isServer, false, 0, true));
        if (isServer)
        {
            SubjectAlternativeNameBuilder names = new();
            names.AddDnsName(name);
            request.CertificateExtensions.Add(names.Build());
        }
        // A certificate signed by an issuer comes back without its private key, which the next
        // signature or the TLS server needs.
        return issuer is null ? request.CreateSelfSigned(From, To)
            : request.Create(issuer, From, To, RandomNumberGenerator.GetBytes(8)).CopyWithPrivateKey(key);
    }
}
