namespace Game;

/// <summary>How far the way to the server has proved open.</summary>
[Flags]
public enum InternetAccessFlags : byte
{
    None = 0,
    DNS = 1,
    UDP = 2,
    TCP = 4,
    TLS = 8,
    Login = 16,
}
