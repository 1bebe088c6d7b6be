namespace Game;

/// <summary>Tells the shaders from where the world bends.</summary>
[Order(late: 310)]
public sealed class ViewPoint : Component
{
    protected override void OnLate() => NotYet.Say();
}
