namespace Game;

[Flags]
public enum CombineFlags
{
    None = 0,
    Dummy = 1,
    /// <summary>The request has ended, whether anything was merged or not.</summary>
    Done = 2,
    IncludeInactiveMeshes = 4,
    IncludeColor = 8,
    KeepRenderersEnabledAfterCombine = 16,
    /// <summary>Goes before keeping them.</summary>
    DestroyRenderersAfterCombine = 32,
}
