namespace Engine;

/// <summary>Where a layer of an animator stands.</summary>
public readonly record struct AnimatorState(int Id, float NormalizedTime, float Length, bool InTransition)
{
    public bool Is(string name) => Id == NameId.Of(name);
}
