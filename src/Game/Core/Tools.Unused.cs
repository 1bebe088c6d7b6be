// Nothing in the game calls these yet.
namespace Varnel.Base;

public static partial class Tools
{
    /// <summary>A phone's folder for private files. A desktop has none, and the engine's folder is used.</summary>
    public static string getPersistentDataPath() => "";
}
