namespace Game;

/// <summary>The far scenery of a run.</summary>
public sealed partial class Background : Component
{
    public Node? cityBackgroundHolder;
    public Node? cloudsHolder;
    public float cloudsMinHeight = 20;
    public float cloudsMaxHeight = 40;
    /// <summary>Where the run places it: its height, and its distance ahead of the player.</summary>
    public float backgroundYPos = -10;
    public float backgroundZPos = 120;

    public Node myTransform { get; set; } = null!;

    public void InitBackgrounds() => NotYet.Say();
    public void UpdateDeviation() => NotYet.Say();
    public void UpdateBackground() => NotYet.Say();
}
