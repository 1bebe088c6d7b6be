namespace Game;

/// <summary>Keeps an effect where the runner is.</summary>
[Order(late: 100)]
public sealed class AroundRunner : Component
{
    protected override void OnLate()
    {
        if (LevelController.instance.Live()?.MainCharacterController.Live() is { } runner) Node.Position = runner.MyTransform.Position;
    }
}
