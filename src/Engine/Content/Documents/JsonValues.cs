/*
 * Supplies the choices of a ValueReader for texts from outside: a fault is thrown, an unknown name
 * passed over, a path loaded through the current ContentStore, and an inline asset created and
 * filled.
 */
namespace Engine;

/// <summary>The values of texts from outside: they make objects of the fields' own types only, and any fault ends the reading.</summary>
internal sealed class JsonValues : ValueReader
{
    protected override void Refuse(DocException fault) => throw fault;

    protected override void Unknown(Doc value, string name, StoredClass of) { }

    protected override Color Color(Doc value) =>
        Engine.Color.TryParse(value.AsText(), out Color color) ? color : throw value.Fault("a colour is #RRGGBB or #RRGGBBAA");

    protected override EngineObject? Reference(Doc value, Type type)
    {
        string path = value.AsText();
        // An empty path means no asset and gives null silently; a path that leads to nothing also
        // gives null, but with a warning.
        if (path.Length == 0) return null;
        EngineObject? asset = ContentStore.Current.LoadReferenced(path, type);
        if (asset == null) Log.Warn("There is no " + type.Name + " " + path + ", which a text from outside names.");
        return asset;
    }

    protected override DataAsset Own(Doc value, Type type)
    {
        if (type.IsAbstract) throw value.Fault("only a path can say which " + type.Name + " this is");
        DataAsset asset = (DataAsset)Activator.CreateInstance(type)!;
        Fill(asset, value);
        // Comes after Fill, so that the asset has its values by then.
        asset.CallLoaded();
        return asset;
    }
}
