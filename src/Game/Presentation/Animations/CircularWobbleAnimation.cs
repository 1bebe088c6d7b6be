namespace Game;

/// <summary>Moves an object to a place, in small circles.</summary>
public sealed class CircularWobbleAnimation : WobbleAnimation
{
    private protected override float Direction => angle;
}
