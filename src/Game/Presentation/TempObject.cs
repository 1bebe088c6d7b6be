namespace Game;

/// <summary>Goes once the player has passed it.</summary>
public sealed class TempObject : Component
{
    public bool destroyAfterPlayerPasses = true;

    protected override void OnFrame() => NotYet.Say();
}
