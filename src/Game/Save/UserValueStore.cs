namespace Game;

/// <summary>The player's saved values, by their number.</summary>
public partial class UserValueStore
{
    /// <summary>Grows with each change; of two saves the higher one is newer.</summary>
    public int generationCount { get; set; }
    public int generationCountLoaded { get; set; }
    public bool recordChanges { get; set; } = true;
    public string? guidString { get; set; }

    public int getInt(SaveItemId key) => NotYet.Answer(0);
    public void setInt(SaveItemId key, int value) => NotYet.Say();
    public int addInt(SaveItemId key, int delta) => NotYet.Answer(0);
    public bool getFlag(SaveFlagId flag) => NotYet.Answer(false);
    public void setFlag(SaveFlagId flag, bool on) => NotYet.Say();
    public long getLong(SaveStringId key) => NotYet.Answer<long>(default);
    public void setLong(SaveStringId key, long value) => NotYet.Say();
    public long getStat(StatId stat) => NotYet.Answer<long>(default);
    public void setStat(StatId stat, long value) => NotYet.Say();
    public void addStatistics(GameStateFlags statistics, int factor) => NotYet.Say();

    /// <summary>The values as the save holds them.</summary>
    public byte[] serialize(out int version)
    {
        version = 1;
        return NotYet.Answer<byte[]>([]);
    }

    public void applySaveRecord(int version, int timestamp, int generationCount, byte[] data) => NotYet.Say();
}
