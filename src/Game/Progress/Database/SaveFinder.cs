using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Varnel.Database;

/// <summary>
/// Finds saves in the bytes of a database that cannot be read any more. The hash lies right behind the save, and proves it.
/// </summary>
internal static class SaveFinder
{
    /// <summary>The longest beginning of a row: the kinds of its values, then all that comes before the save.</summary>
    private const int LongestHead = 40;

    /// <summary>Older saves remain in the file until something is written over them. Null when there is none at all.</summary>
    public static UpdateSaveDataJob? FindNewest(byte[] file)
    {
        UpdateSaveDataJob? newest = null;
        for (int start = 0; start < file.Length; start++)
        {
            int length = UserValueStore.MeasurePayload(file.AsSpan(start));
            if (length == 0 || start + length + SHA512.HashSizeInBytes > file.Length) continue;
            byte[] data = file[start..(start + length)], hash = file[(start + length)..(start + length + SHA512.HashSizeInBytes)];
            if (!ReadSaveDataJob.verifySaveHash(UserValueStore.PayloadVersion, data, hash)) continue;
            int generation = ReadGeneration(file.AsSpan(0, start), length);
            if (newest is null || generation > newest.generationCount)
                newest = new UpdateSaveDataJob(1, UserValueStore.PayloadVersion, Tools.getSecondsSinceEpoch(), generation, data);
            start += length;
        }
        return newest;
    }

    /// <summary>The count stands right before the save, in as many bytes as its kind says.</summary>
    private static int ReadGeneration(ReadOnlySpan<byte> before, int saveLength)
    {
        ReadOnlySpan<byte> head = before[Math.Max(before.Length - LongestHead, 0)..];
        // Bytes have the kind 12 + 2 × length, here of the save and of its hash.
        int kind = 12 + 2 * saveLength;
        int at = head.LastIndexOf((ReadOnlySpan<byte>)[(byte)(kind >> 7 | 0x80), (byte)(kind & 0x7F), 0x81, 0x0C]);
        int width = at > 0 && head[at - 1] <= sizeof(int) ? head[at - 1] : 0;
        Span<byte> number = stackalloc byte[sizeof(int)];
        number.Clear();
        head[^width..].CopyTo(number[^width..]);
        return BinaryPrimitives.ReadInt32BigEndian(number);
    }
}
