namespace Engine;

/// <summary>The file that gives the layers their names: numbers from 0 to 31.</summary>
internal static class LayerFile
{
    private const string Path = "builtin/layers";

    /// <summary>What is wrong is reported and left out.</summary>
    public static Dictionary<string, int> Read(ContentStore store)
    {
        Dictionary<string, int> layers = [];
        if (store.Source.Read(Path) is not { } bytes) return layers;
        try
        {
            foreach ((string name, Doc number) in store.Parse(Path, bytes).Fields)
            {
                try { layers[name] = number.AsInt() is var n and >= 0 and < 32 ? n : throw number.Fault("layers go from 0 to 31"); }
                catch (DocException e) { store.Report(ContentFault.From(e)); }
            }
        }
        catch (DocException e) { store.Report(ContentFault.From(e)); }
        return layers;
    }
}
