namespace Engine;

/// <summary>Where a layer of an animator stands.</summary>
public readonly record struct AnimatorState(int Id, float NormalizedTime, float Length, bool InTransition)
{
    /// <summary>Empty where there is no state.</summary>
    public string Name => Id == 0 ? "" : NameId.NameOf(Id);

    public bool Is(string name) => Id == NameId.Of(name);
}
