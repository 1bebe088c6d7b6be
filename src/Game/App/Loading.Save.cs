namespace Game;

public sealed partial class Loading
{
    private IEnumerator<Wait> OpenDatabase()
    {
        bundles = Run(ResLoadBase.LoadBuiltinAssetBundles());
        yield break;
    }

    private static IEnumerator<Wait> LoadSave() => NotYet.Answer(Enumerable.Empty<Wait>().GetEnumerator());
}
