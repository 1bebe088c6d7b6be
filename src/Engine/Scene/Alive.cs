namespace Engine;

public static class Alive
{
    /// <summary>The object, or a true null when it was removed: for ?. and ??.</summary>
    public static T? Live<T>(this T? o) where T : EngineObject => o == null ? null : o;
}
