namespace Game;

/// <summary>The forms of one part of a body. Nothing in the game swaps them yet.</summary>
public sealed class BodyPartCollection
{
    public List<Mesh> MeshesList = [];
}
