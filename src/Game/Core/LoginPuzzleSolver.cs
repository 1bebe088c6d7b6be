using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Varnel.Base;

/// <summary>
/// Finds the number whose hash a server asks for before it lets somebody log in. It works once, on a thread of its own.
/// </summary>
public sealed class LoginPuzzleSolver(string salt, string prefix, string puzzle, int limit)
{
    private volatile bool goOn = true;
    private Work? work;

    /// <summary>Cleared, the search ends before its next attempt.</summary>
    public bool keepalive { get => goOn; set => goOn = value; }

    /// <summary>The answer, or 0 for none; to be read once <see cref="Poll"/> has answered true.</summary>
    public int iters { get; private set; }

    public void Start() => work = Work.Start("login puzzle", Search);

    public bool Poll() => work is { IsAlive: false };

    private void Search()
    {
        Span<byte> wanted = stackalloc byte[SHA512.HashSizeInBytes], hash = stackalloc byte[SHA512.HashSizeInBytes];
        // The puzzle comes from outside: one that makes no sense has no answer.
        if (!Convert.TryFromBase64String(puzzle, wanted, out int length) || length != wanted.Length) return;
        byte[] text = new byte[salt.Length + prefix.Length + 10];
        int start = Encoding.ASCII.GetBytes(salt + prefix, text);
        for (int n = 1; n <= limit && n > 0 && goOn; n++)
        {
            Utf8Formatter.TryFormat(n, text.AsSpan(start), out int digits);
            SHA512.HashData(text.AsSpan(0, start + digits), hash);
            if (!hash.SequenceEqual(wanted)) continue;
            iters = n;
            return;
        }
    }
}
