namespace Engine;

/// <summary>Another controller with some clips replaced. Wrapping one that wraps already is flattened.</summary>
public sealed class OverrideController(Controller inner) : Controller
{
    public Controller Inner => inner;

    /// <summary>A copy of the list; write it back with <see cref="SetOverrides"/>.</summary>
    public List<ClipOverride> Overrides => throw new NotImplementedException();
    public void SetOverrides(IReadOnlyList<ClipOverride> list) => throw new NotImplementedException();
}
