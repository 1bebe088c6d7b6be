namespace Varnel.Base;

/// <summary>A data asset that the server can replace while the game runs.</summary>
public abstract partial class SerializedDataAsset : DataAsset
{
    /// <summary>Set on a copy that was made while the game runs.</summary>
    [NotStored] public bool RuntimeVersion;
    /// <summary>Counts the versions of the data: a replacement must have a higher number.</summary>
    public int Changed;

    // Nothing in the game reads these yet.
    [NotStored] public bool RuntimeDeserialized;
    [NotStored] public bool RecordChanges = true;
}
