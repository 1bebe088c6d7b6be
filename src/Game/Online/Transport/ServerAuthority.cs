namespace Game;

/// <summary>
/// Who vouches for the game servers. These two certificates are placeholders whose keys were thrown away: whoever runs servers puts in
/// his own.
/// </summary>
internal static class ServerAuthority
{
    public const string Root = """
        -----BEGIN CERTIFICATE-----
        MIIBljCCATugAwIBAgIRAIPUcUUMXLOzknaGwVB3JLkwCgYIKoZIzj0EAwIwKTEQ
        MA4GA1UECgwHRmVud29sZDEVMBMGA1UEAwwMRmVud29sZCBSb290MCAXDTI0MDEw
        MTAwMDAwMFoYDzIwNTQwMTAxMDAwMDAwWjApMRAwDgYDVQQKDAdGZW53b2xkMRUw
        EwYDVQQDDAxGZW53b2xkIFJvb3QwWTATBgcqhkjOPQIBBggqhkjOPQMBBwNCAARE
        UfS9AXyMqAQPrar1YuDWqoh96/OcmxznzIpRCW/ag8Bxx9f3fYq+pm9tKsPrkjpk
        1K1vZNnOMkvUV69jR9pLo0IwQDAdBgNVHQ4EFgQU0SI9oDQEuaNvSbNZFDedEKPM
        2pcwDwYDVR0TAQH/BAUwAwEB/zAOBgNVHQ8BAf8EBAMCAQYwCgYIKoZIzj0EAwID
        SQAwRgIhAOwoboFABnI+EOmShs7t+RcuPSD03APuhE/MKEJySOzsAiEAqvV0FYui
        rF0H7W5SBAFNZhhc3k3C02mPqiuz7Lhu3Xo=
        -----END CERTIFICATE-----
        """;

    /// <summary>Signed by the root; it signs the certificates of the servers.</summary>
    public const string Intermediate = """
        -----BEGIN CERTIFICATE-----
        MIIBwjCCAWegAwIBAgIRAIPUcUUMXLOzknaGwVB3JLowCgYIKoZIzj0EAwIwKTEQ
        MA4GA1UECgwHRmVud29sZDEVMBMGA1UEAwwMRmVud29sZCBSb290MCAXDTI0MDEw
        MTAwMDAwMFoYDzIwNTQwMTAxMDAwMDAwWjAxMRAwDgYDVQQKDAdGZW53b2xkMR0w
        GwYDVQQDDBRGZW53b2xkIEdhbWUgU2VydmVyczBZMBMGByqGSM49AgEGCCqGSM49
        AwEHA0IABI4SQ86kw/CajDXvoV4/91fOvngZMjET/SnWF2amlnyjEDMapisdzQxT
        ila3fPEUc3gRmzr+6qv6Ui7EJwD4tOqjZjBkMB0GA1UdDgQWBBSZC+dD+gTl33M2
        /BNNtWPJCIsFXzAfBgNVHSMEGDAWgBTRIj2gNAS5o29Js1kUN50Qo8zalzASBgNV
        HRMBAf8ECDAGAQH/AgEAMA4GA1UdDwEB/wQEAwIBBjAKBggqhkjOPQQDAgNJADBG
        AiEAuEpNld8L9upq0oP0M35cpCD7UmBONhbb04XulgKfSP0CIQDbbys1zxAteAhj
        VmBQMHlztY/II5mlc1Qrzh8AluMNbw==
        -----END CERTIFICATE-----
        """;
}
