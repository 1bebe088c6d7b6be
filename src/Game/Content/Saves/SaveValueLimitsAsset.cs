namespace Game;

/// <summary>The ranges of saved values; a value without an entry has no limit.</summary>
public sealed partial class SaveValueLimitsAsset : DataAsset
{
    [IndexedBy(typeof(SaveItemId))] public IntValueLimit[] intLimits = [];
    [IndexedBy(typeof(SaveStringId))] public LongValueLimit[] longLimits = [];

    // No value is saved as such a number yet.
    public FloatValueLimit[] floatLimits = [];
    public DoubleValueLimit[] doubleLimits = [];
}
