namespace Game;

/// <summary>Lets clips switch effects on. Nothing in the game uses it yet.</summary>
public sealed class ActivateObjectByAnimationEvent : Component
{
    public Node?[] effect = [];

    /// <summary>Called by a clip with the effect's place in the list.</summary>
    public void ActivateEffect(int index)
    {
        if (effect.ElementAtOrDefault(index).Live() is Node chosen) chosen.Active = true;
    }
}
