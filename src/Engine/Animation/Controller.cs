namespace Engine;

/// <summary>States, the clips that they play and the transitions between them.</summary>
public class Controller : Asset
{
    private ControllerPlan? plan;

    internal ControllerRules Rules { get; init; } = new([], [], []);

    /// <summary>Another object after every change of clips.</summary>
    internal ControllerPlan Plan => plan ??= new ControllerPlan(Playing());

    /// <summary>First the base names with the length of what plays there, then the names of overriding clips.</summary>
    public virtual IReadOnlyList<ClipInfo> Clips =>
        field ??= Array.ConvertAll(Rules.Clips, static clip => new ClipInfo(clip.Name, clip.Length));

    private protected virtual Clip[] Playing() => Rules.Clips;
    private protected void ClipsChanged() => plan = null;
}
