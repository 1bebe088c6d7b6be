namespace Engine;

/// <summary>Data of designers; the stored fields of a class hold what its files say.</summary>
public abstract class DataAsset : Asset
{
    /// <summary>Called when all fields have their values from the file.</summary>
    protected virtual void OnLoaded() { }

    /// <summary>Copies its own data deeply and shares other assets; fields that are not stored stay as constructed.</summary>
    public DataAsset Copy()
    {
        DataAsset copy = (DataAsset)Activator.CreateInstance(GetType())!;
        copy.Name = Name;
        StoredClass.Of(GetType()).Copy(this, copy);
        return copy;
    }

    internal void CallLoaded()
    {
        try { OnLoaded(); }
        catch (Exception e) { Faults.Report(e, this, nameof(OnLoaded)); }
    }
}
