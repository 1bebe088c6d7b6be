namespace Varnel.Base;

/// <summary>
/// Makes scene objects of a layout. What they are, a derived class decides in <see cref="InstantiateLevelObjects"/>; this one has
/// the pieces for it: decorations, areas made of tiles, outlines, and ground to walk on.
/// </summary>
public partial class LevelObjectsCreatorBase : Component
{
    /// <summary>Positions on the grid that are closer than this are the same one.</summary>
    private const float SamePlace = 0.1f;

    /// <summary>For what a derived creator wants to have drawn as one.</summary>
    public Node? StaticBatch;

    /// <summary>The creator that is in the scene.</summary>
    public static LevelObjectsCreatorBase? instance { get; private set; }

    /// <summary>What the current creator makes hangs below it.</summary>
    private static Node CurrentRoot =>
        instance != null ? instance.Node : throw new InvalidOperationException("There is no creator in the scene.");

    public virtual void InstantiateLevelObjects(LevelLayoutAssetBase layout, Node root) { }

    private static bool IsAt(Vector3 place, Vector3 other) => Vector3.DistanceSquared(place, other) < SamePlace * SamePlace;

    private static bool IsCell(IReadOnlyList<Vector3> cells, Vector3 place)
    {
        foreach (Vector3 cell in cells)
            if (IsAt(cell, place)) return true;
        return false;
    }

    private static Vector3 Turned(Vector3 direction, float degrees) =>
        Vector3.Transform(direction, MathX.FromEuler(0, degrees, 0));
}
