using System.Security.Cryptography;
using System.Text;

namespace Varnel.Database;

/// <summary>
/// Encrypts the passwords that the database holds. The key lies in a file of its own that only the player can read, so that a
/// copy of the database gives nothing away.
/// </summary>
internal static class PasswordSeal
{
    // Texts without this mark are passwords of the time before they were sealed.
    private const string Mark = "sealed:";
    private const int KeyLength = 32;

    private static readonly int NonceLength = AesGcm.NonceByteSizes.MaxSize, TagLength = AesGcm.TagByteSizes.MaxSize;

    private static string KeyPath => Path.Combine(App.DataFolder, "account.key");

    public static string Seal(string password)
    {
        if (password.Length == 0) return "";
        byte[] text = Encoding.UTF8.GetBytes(password), box = new byte[NonceLength + TagLength + text.Length];
        Span<byte> nonce = box.AsSpan(0, NonceLength);
        RandomNumberGenerator.Fill(nonce);
        using AesGcm cipher = new(ReadKey() ?? MakeKey(), TagLength);
        cipher.Encrypt(nonce, text, box.AsSpan(NonceLength + TagLength), box.AsSpan(NonceLength, TagLength));
        return Mark + Convert.ToBase64String(box);
    }

    /// <summary>Empty for what cannot be opened: the client then registers again.</summary>
    public static string Open(string stored)
    {
        if (!stored.StartsWith(Mark, StringComparison.Ordinal)) return stored;
        try
        {
            ReadOnlySpan<byte> box = Convert.FromBase64String(stored[Mark.Length..]);
            byte[] text = new byte[box.Length - NonceLength - TagLength];
            using AesGcm cipher = new(ReadKey() ?? throw new CryptographicException("There is no key."), TagLength);
            cipher.Decrypt(box[..NonceLength], box[(NonceLength + TagLength)..], box.Slice(NonceLength, TagLength), text);
            return Encoding.UTF8.GetString(text);
        }
        catch (Exception e) when (e is CryptographicException or FormatException or OverflowException or IOException
            or UnauthorizedAccessException)
        {
            Log.Warn("The stored password cannot be opened: " + e.Message);
            return "";
        }
    }

    private static byte[]? ReadKey() => File.Exists(KeyPath) && File.ReadAllBytes(KeyPath) is { Length: KeyLength } key ? key : null;

    private static byte[] MakeKey()
    {
        byte[] key = RandomNumberGenerator.GetBytes(KeyLength);
        SafeFile.Write(KeyPath, key, ownerOnly: true);
        return key;
    }
}
