namespace Game;

/// <summary>A round mark that tools show; the game has no use for it.</summary>
public sealed class CircleGizmo : Component
{
    public Color drawColor;
    public float radius;
}
