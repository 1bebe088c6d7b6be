namespace Varnel.Base;

/// <summary>
/// Makes scene objects of a layout. What they are, a derived class decides in <see cref="InstantiateLevelObjects"/>; this one has
/// the pieces for it. No mode of the game has such a layout yet.
/// </summary>
/// <remarks>
/// Decorations: templates that decorate, and water areas.<br/>
/// Tiles: makes an area of the tiles that fit its borders.<br/>
/// Outlines: orders the points of an area along its border.<br/>
/// Edges: places pieces along an outline.<br/>
/// Ground: makes ground to walk on.
/// </remarks>
public partial class LevelObjectsCreatorBase : Component
{
    // For derived creators that look around a cell; the first ones from above.
    public static IReadOnlyList<Vector3> SurroundigGridsOffsets { get; } = [new(0, 10, 1), new(1, 10, 0), new(-1, 10, 0), new(0, 10, -1)];
    public static IReadOnlyList<Vector3> SurroundigGridsOffsetsDiagonalIncluded { get; } =
    [
        new(0, 0, 1), new(-1.41f, 0, 1), new(1.41f, 0, 1), new(1, 0, 0),
        new(-1, 0, 0), new(0, 0, -1), new(-1.41f, 0, -1), new(1.41f, 0, -1),
    ];

    /// <summary>Positions on the grid that are closer than this are the same one.</summary>
    private const float SamePlace = 0.1f;

    /// <summary>For what a derived creator wants to have drawn as one.</summary>
    public Node? StaticBatch;

    /// <summary>The creator that is in the scene.</summary>
    public static LevelObjectsCreatorBase? instance { get; private set; }

    /// <summary>Puts the layout's creator into the scene, in the place of the last one, and has it build the layout.</summary>
    public static void InstantiateLevelObjectsCreator(LevelLayoutAssetBase layout)
    {
        if (instance != null) instance.Node.Remove();
        instance = null;
        Node template = layout.levelLayoutCreatorPrefab.Live()
            ?? throw new InvalidOperationException("The layout " + layout.Name + " has no creator.");
        if (template.Get<LevelObjectsCreatorBase>() == null)
            throw new InvalidOperationException("The template " + template.Name + " creates no layout.");
        instance = template.Copy(Vector3.Zero, Quaternion.Identity).Get<LevelObjectsCreatorBase>()!;
        instance.InstantiateLevelObjects(layout, instance.Node);
    }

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
