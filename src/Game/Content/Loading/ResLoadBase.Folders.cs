namespace Varnel.Base;

public abstract partial class ResLoadBase
{
    /// <summary>All assets of a folder and of those below it; null in the place of each that is of another kind.</summary>
    public static T?[] LoadBundleAssetAll<T>(string folder, string extension, int bundleIndex) where T : EngineObject =>
        asyncLoadQueue is { myBundle: { } bundle } queue
            ? [.. GatherAssetPaths(queue, GetBundleResourcesPath(bundleIndex) + folder, extension)
                .Select(name => (T?)bundle.Load(name, typeof(T)))] : [];

    /// <summary>The full names of a folder's assets with that ending; without one, of all that have any.</summary>
    public static List<string> GatherAssetPaths(BundleLoadQueue queue, string folder, string? extension)
    {
        string prefix = folder.ToLowerInvariant();
        if (!prefix.EndsWith('/')) prefix += "/";
        string ending = (extension ?? "").ToLowerInvariant();
        IReadOnlyList<string> all = queue.myBundle?.Names ?? [];
        Write("GatherAssetPaths " + prefix + " extensions " + TextUtil.QuoteOrNull(extension is null ? null : ending)
            + " allAssetNames count " + ByteOrderUtil.IntToText(all.Count), GameLogLevel.DLevel3);
        bool tellAll = GameLog.IsLevelOn(GameLogLevel.DLevel4);
        List<string> found = [];
        foreach (string name in all)
        {
            if (tellAll) Write("check path " + name, GameLogLevel.DLevel4);
            if (name.StartsWith(prefix, StringComparison.Ordinal) && name.EndsWith(ending, StringComparison.Ordinal)
                && Path.HasExtension(name))
                found.Add(name);
        }
        return found;
    }
}
