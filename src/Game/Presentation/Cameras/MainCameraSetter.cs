namespace Game;

/// <summary>Marks the camera beside it as the one that draws the game.</summary>
public sealed class MainCameraSetter : Component
{
    protected override void OnCreate() => MainBase.ActiveCamera = Node.Get<Camera>();
}
