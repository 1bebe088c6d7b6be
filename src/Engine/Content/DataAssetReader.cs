namespace Engine;

/// <summary>Reads data assets: "type" names the class, everything else is one of its fields.</summary>
internal static class DataAssetReader
{
    public static DataAsset Read(ContentFile file) => Read(file, file.Doc, typeof(DataAsset));

    public static DataAsset Read(ContentFile file, Doc values, Type type)
    {
        if (values.Kind != DocKind.Object) throw values.Fault("a data asset is an object");
        DataAsset asset = Make(file, values, type);
        file.Begin(asset);
        Fill(file, asset, values);
        return asset;
    }

    /// <summary>A new asset of the class that the values name, or of the field's own.</summary>
    public static DataAsset Make(ContentFile file, Doc values, Type field)
    {
        Type? type = values["type"] is { } name ? file.Store.Classes.Get(name, name.AsText(), field) : field;
        if (type.IsAbstract) throw values.Fault("\"type\" must say which " + field.Name + " this is", ContentCodes.Name);
        DataAsset asset = (DataAsset)Activator.CreateInstance(type)!;
        asset.Name = type.Name;
        file.Store.Origins?.Add(asset, values);
        return asset;
    }

    public static void Fill(ContentFile file, DataAsset asset, Doc values)
    {
        file.Fill(asset, values);
        asset.CallLoaded();
    }
}
