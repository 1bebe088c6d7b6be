using System.Reflection;

namespace Varnel.Base;

public abstract partial class ResLoadBase
{
    private readonly Dictionary<string, SerializedDataAsset?> OriginalAssetsDict = [];

    /// <summary>
    /// Replaces the data asset in one of the loader's fields by what the server has sent, if that is newer than the delivered one.
    /// Without data the delivered one comes back.
    /// </summary>
    public void OverrideAsset(string fieldName, short version, byte[]? data)
    {
        // The name comes from outside: it reaches data that can be replaced, and nothing else of the loader.
        if (GetType().GetField(fieldName) is not { IsStatic: false } field
            || !field.FieldType.IsSubclassOf(typeof(SerializedDataAsset))) return;
        PropertyInfo? kept = GetType().GetProperty(fieldName + "Original");
        if (!OriginalAssetsDict.TryGetValue(fieldName, out SerializedDataAsset? delivered))
        {
            // While a test group's copy is in use, the delivered one is kept beside it.
            delivered = (kept?.GetValue(this) as SerializedDataAsset).Live() ?? (SerializedDataAsset?)field.GetValue(this);
            OriginalAssetsDict.Add(fieldName, delivered);
        }

        SerializedDataAsset? asset = delivered;
        if (data is { Length: > 0 })
        {
            try
            {
                asset = ReadNewer(field, delivered, version, data);
                if (asset == null) return;
            }
            catch (Exception e)
            {
                GameLog.LogException(typeof(ResLoadBase), e);
                asset = delivered;
            }
        }
        if (asset != null) OnAssetOverridden(fieldName, ReferenceEquals(asset, delivered) ? "reset" : "new version");
        field.SetValue(this, asset);
        kept?.SetValue(this, asset);
    }

    private static SerializedDataAsset? ReadNewer(FieldInfo field, SerializedDataAsset? delivered, short version, byte[] data)
    {
        SerializedDataAsset asset = (SerializedDataAsset)Activator.CreateInstance(field.FieldType)!;
        int changed = delivered.Live()?.Changed ?? 0;
        if (!asset.Deserialize(version, data) || asset.Changed <= changed) return null;
        if (asset.FindFault() is { } fault)
        {
            Log.Error("The server's " + field.Name + " is refused: " + fault);
            return null;
        }
        asset.Name = "override " + delivered.Live()?.Name;
        Write("overriding asset " + field.Name + " changedOriginalAsset " + ByteOrderUtil.IntToText(changed)
            + " new changed " + ByteOrderUtil.IntToText(asset.Changed));
        return asset;
    }
}
