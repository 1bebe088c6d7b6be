using System.Security.Cryptography;

namespace Varnel.Database;

/// <summary>Writes a player's whole progress in place of the last save.</summary>
public sealed class UpdateSaveDataJob : DatabaseJob
{
    // Part of the save format, and the server's too: a save with another salt is refused.
    private const string Salt = "FenwoldSave";
    private const int CorruptedByte = 13;

    private readonly long accountId;

    public UpdateSaveDataJob(long accountId, int version, int timestamp, int generationCount, byte[] rawData)
        : base(DatabaseJobId.UpdateSaveData, read: false)
    {
        this.accountId = accountId;
        this.version = version;
        this.timestamp = timestamp;
        this.generationCount = generationCount;
        this.rawData = rawData;
        // By the time a dropped job ran, a newer save could be there.
        RunsWhenDropped = false;
    }

    public int version { get; }
    public int timestamp { get; }
    public int generationCount { get; }
    public byte[] rawData { get; }

    /// <summary>Damages what is stored, to try out what the next start makes of it.</summary>
    public bool CorruptRawData { get; set; }

    /// <summary>Tells whether data was changed or damaged since it was saved.</summary>
    public static byte[] computeSaveHash(byte[] data, int version)
    {
        PacketSerializer prefix = new() { m_data = new ByteBuffer(30) };
        prefix.writeInt32(data.Length);
        prefix.writeInt32(version);
        prefix.writeStringBytes(Salt);
        using IncrementalHash hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA512);
        hash.AppendData(prefix.m_data.arr, 0, prefix.m_data.count);
        hash.AppendData(data);
        return hash.GetHashAndReset();
    }

    public override string getStatement() =>
        "INSERT OR REPLACE INTO SaveData (accountId, version, timestamp, generationCount, rawData, hash) VALUES (?, ?, ?, ?, ?, ?);";

    public override void bindValues()
    {
        byte[] hash = computeSaveHash(rawData, version);
        if (CorruptRawData && rawData.Length > CorruptedByte) rawData[CorruptedByte] ^= 0xFF;
        bindLong(accountId);
        bindInt(version);
        bindInt(timestamp);
        bindInt(generationCount);
        bindBytes(rawData);
        bindBytes(hash);
    }
}
