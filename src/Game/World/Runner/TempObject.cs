namespace Game;

/// <summary>The object goes once the player has passed it.</summary>
public sealed class TempObject : Component
{
    public bool destroyAfterPlayerPasses = true;

    protected override void OnFrame()
    {
        MovementController runner = LevelController.instance!.MainCharacterController.ActiveController;
        if (destroyAfterPlayerPasses && runner.MyTransform.Position.Z > Node.Position.Z) Tools.Destroy(Node);
    }
}
