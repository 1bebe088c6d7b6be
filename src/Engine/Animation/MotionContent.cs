/*
 * Ties the endings ".clip" and ".controller" to a new reader for each file, and offers a check
 * that reports every key outside the known ones at its own place, with a hint drawn from the known
 * names.
 */
namespace Engine;

/// <summary>Readers of ".clip" and ".controller".</summary>
internal static class MotionContent
{
    public static void Register()
    {
        ContentReaders.Add(".clip", static file => new ClipReader(file).Read());
        ContentReaders.Add(".controller", static file => new ControllerReader(file).Read());
    }

    /// <summary>Reports keys that mean nothing.</summary>
    internal static void CheckKeys(ContentFile file, Doc value, params ReadOnlySpan<string> known)
    {
        foreach ((string key, Doc at) in value.Fields)
            if (!known.Contains(key))
                file.Report(at, ContentCodes.Name, "\"" + key + "\" means nothing here" + NearName.Hint(key, known.ToArray()));
    }
}
