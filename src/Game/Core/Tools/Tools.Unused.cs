// Nothing in the game calls these yet.
namespace Varnel.Base;

public static partial class Tools
{
    /// <summary>The folder for private files on a phone. A desktop has none: there the engine's folder is used.</summary>
    public static string getPersistentDataPath() => "";
}
