namespace Game;

/// <summary>The player's saved values, by their number. An unknown number reads as 0, and writing it does nothing.</summary>
public partial class UserValueStore
{
    private const int FlagsPerInt = 32;

    private readonly int[] _intValues = new int[(int)SaveItemId.MAX];
    // No value has these types yet, but the save has a place for them.
    private readonly float[] _floatValues = new float[1];
    private readonly double[] _doubleValues = new double[1];
    private readonly long[] _longValues = new long[(int)SaveStringId.MAX];
    private readonly long[] _statValues = new long[(int)StatId.MAX];

    /// <summary>Whether changes count. Statistics always do.</summary>
    public bool recordChanges { get; set; } = true;
    /// <summary>The player's id as a text. Nothing in the game asks for it yet.</summary>
    public string? guidString { get; set; }

    private static SaveValueLimitsAsset? Limits => ResLoad.instance.Live()?.saveValueLimitsAsset;

    public int getInt(SaveItemId key) => IsKey((int)key, _intValues.Length) ? _intValues[(int)key] : 0;

    public void setInt(SaveItemId key, int value)
    {
        if (!IsKey((int)key, _intValues.Length)) return;
        _intValues[(int)key] = Limits.Live()?.applyIntLimit(key, value) ?? value;
        Changed();
    }

    /// <summary>Answers the new value.</summary>
    public int addInt(SaveItemId key, int delta)
    {
        setInt(key, getInt(key) + delta);
        return getInt(key);
    }

    public bool getFlag(SaveFlagId flag) => IsFlag(flag) && (_intValues[Word(flag)] & Bit(flag)) != 0;

    public void setFlag(SaveFlagId flag, bool on)
    {
        if (!IsFlag(flag)) return;
        if (on) _intValues[Word(flag)] |= Bit(flag);
        else _intValues[Word(flag)] &= ~Bit(flag);
        Changed();
    }

    public long getLong(SaveStringId key) => IsKey((int)key, _longValues.Length) ? _longValues[(int)key] : 0;

    public void setLong(SaveStringId key, long value)
    {
        if (!IsKey((int)key, _longValues.Length)) return;
        _longValues[(int)key] = Limits.Live()?.applyLongLimit(key, value) ?? value;
        Changed();
    }

    public long getStat(StatId stat) => IsKey((int)stat, _statValues.Length) ? _statValues[(int)stat] : 0;

    public void setStat(StatId stat, long value)
    {
        if (!IsKey((int)stat, _statValues.Length)) return;
        _statValues[(int)stat] = value;
        generationCount++;
    }

    /// <summary>Adds the counters of a run, or takes them out again with −1.</summary>
    public void addStatistics(GameStateFlags statistics, int factor)
    {
        for (StatId stat = StatId.None + 1; stat < StatId.MAX; stat++) _statValues[(int)stat] += factor * statistics.getStatValue(stat);
        generationCount++;
    }

    private void Changed()
    {
        if (recordChanges) generationCount++;
    }

    private static bool IsKey(int key, int length) => key > 0 && key < length;
    private static bool IsFlag(SaveFlagId flag) => flag is > SaveFlagId.None and <= SaveFlagId.LAST;
    private static int Word(SaveFlagId flag) => (int)SaveItemId.BooleanFlags1 + (int)flag / FlagsPerInt;
    private static int Bit(SaveFlagId flag) => 1 << (int)flag % FlagsPerInt;
}
