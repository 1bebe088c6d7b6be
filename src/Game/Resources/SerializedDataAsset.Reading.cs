namespace Varnel.Base;

public abstract partial class SerializedDataAsset
{
    // What a class changes of how its data is read.
    public virtual short ExpectedVersion => 1;
    /// <summary>From this version on the data is binary; below it is JSON.</summary>
    public virtual short FirstBinaryVersion => short.MaxValue;
    public virtual bool HasNestedAssetData => false;
    public virtual object? CollectNestedAssets() => null;
    public virtual void RestoreNestedAssets(object? assets) { }
    public virtual object? BeforeDeserialize() => null;
    public virtual void AfterDeserialize(object? state) { }

    public bool Deserialize(short version, byte[] data) => NotYet.Answer(false);
}
