namespace Game;

[Flags]
public enum CombineFlags
{
    None = 0,
    /// <summary>Has no effect.</summary>
    Dummy = 1,
    /// <summary>The request has ended, whether anything was merged or not.</summary>
    Done = 2,
    IncludeInactiveMeshes = 4,
    IncludeColor = 8,
    KeepRenderersEnabledAfterCombine = 16,
    /// <summary>Goes before <see cref="KeepRenderersEnabledAfterCombine"/>.</summary>
    DestroyRenderersAfterCombine = 32,
}
