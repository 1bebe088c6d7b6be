namespace Engine;

/// <summary>States, the clips that they play and the transitions between them.</summary>
public class Controller : Asset
{
    /// <summary>First the base names with the length of what plays there, then the names of overriding clips.</summary>
    public virtual IReadOnlyList<ClipInfo> Clips => throw new NotImplementedException();
}
