// Nothing in the game calls these yet.
namespace Varnel.Base;

public partial class LevelObjectsCreatorBase
{
    // For derived creators that look around a cell; the first ones from above.
    public static IReadOnlyList<Vector3> SurroundigGridsOffsets { get; } = [new(0, 10, 1), new(1, 10, 0), new(-1, 10, 0), new(0, 10, -1)];

    public static IReadOnlyList<Vector3> SurroundigGridsOffsetsDiagonalIncluded { get; } =
    [
        new(0, 0, 1), new(-1.41f, 0, 1), new(1.41f, 0, 1), new(1, 0, 0),
        new(-1, 0, 0), new(0, 0, -1), new(-1.41f, 0, -1), new(1.41f, 0, -1),
    ];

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

    /// <summary>
    /// Places a piece every half unit along a closed outline, and corners where it turns. A corner reaches over the piece behind
    /// it. Straight pieces on points of the outline are added to the list. Ends at the first piece that has no template.
    /// </summary>
    public static void CreateAreaMassFromGridPoints(IReadOnlyList<Vector3> outline, Node parent, List<Node> made)
    {
        bool skip = true;
        for (int i = 0; i < outline.Count; i++)
        {
            Vector3 start = outline[i], end = outline[(i + 1) % outline.Count], next = outline[(i + 2) % outline.Count];
            float length = Vector3.Distance(start, end);
            Vector3 direction = (end - start) / length;
            for (float along = PieceLength; along <= length + Rounding; along += PieceLength)
            {
                if (skip)
                {
                    skip = false;
                    continue;
                }
                Vector3 position = start + direction * along;
                bool isPoint = MathF.Abs(along - length) <= Rounding;
                Vector3 bend = isPoint ? Vector3.Cross(direction, next - position) : default;
                skip = bend.Length() > Rounding;
                GlobalType type = !skip ? GlobalType.Water_Straight : bend.Y < 0 ? GlobalType.Water_OuterCorner : GlobalType.Water_InnerCorner;
                if (AreaMassDecorativeObjects.GetValueOrDefault(type).Live() is not { } template) return;
                Node piece = template.Copy(position, MathX.LookRotation(direction, Vector3.UnitY), parent);
                if (type == GlobalType.Water_InnerCorner) piece.Turn(new Vector3(0, 90, 0));
                if (isPoint && !skip) made.Add(piece);
            }
        }
    }

    /// <summary>Finds the templates of a folder whose names contain that of a type.</summary>
    protected static void LoadDecorativeObjects(string folder, GlobalType[] types)
    {
        DecorativeObjects.Clear();
        Node?[] all = ResLoadBase.LoadBundleAssetAll<Node>(folder, "", bundleIndex: 0);
        foreach (GlobalType type in types)
        {
            if (DecorativeObjects.ContainsKey(type)) continue;
            string name = type.ToString();
            Node?[] found = [.. all.Where(template => template != null && template.Name.Contains(name, StringComparison.Ordinal))
                .Select(template => LoadDecoration(folder, template!.Name))];
            if (found.Length > 0) DecorativeObjects.Add(type, found);
        }
    }

    /// <summary>The theme's first template of that type.</summary>
    public static Node? GetDecoPrefab(ThemeType theme, GlobalType type, LevelLayoutConfigsAsset configs)
    {
        foreach (LevelLayoutConfigsAsset.DecorativeObjects entry in configs.ThemesDecorativeObjects[(int)theme].decorativeObjects)
            if (entry.globalType == type) return entry.decorativeInfo[0].prefab;
        return null;
    }

    /// <summary>Places the layout's decorations and returns them.</summary>
    public static List<Node> InstantiateDecosAroundEdges(string folder, LevelLayoutAssetBase layout, Node parent)
    {
        List<Node> made = [];
        foreach (LevelLayoutAssetBase.PointInfo point in layout.DecorationPointInfos)
            if (LoadDecoration(folder, point.prefabName).Live() is { } template)
                made.Add(template.Copy(point.position, point.rotation, parent));
        return made;
    }

    /// <summary>Fills the layout's water areas below the current creator: their tiles, and the basic water on each cell.</summary>
    public static void InstantiateWaterArea(LevelLayoutConfigsAsset configs, LevelLayoutAssetBase layout)
    {
        Node parent = CurrentRoot;
        List<Node> made = [];
        foreach (LevelLayoutAssetBase.WaterArea area in layout.WaterAreas)
        {
            if (area.waterPoints.Length > 0) InstantiateAreaMass(layout, configs, area.waterPoints, parent, made);
            if (layout.BasicWaterPrefabB == null) continue;
            foreach (Vector3 cell in area.waterPoints)
            {
                // A pond with a hole is better than none.
                try { layout.BasicWaterPrefabB.Copy(cell, Quaternion.Identity, parent); }
                catch (Exception e) { GameLog.LogException(typeof(LevelObjectsCreatorBase), e); }
            }
        }
    }

    public static Vector2 ConvertPixelsToUvCoordinates(float x, float y, float width, float height) => new(x / width, y / height);

    /// <summary>Makes ground of a polygon below the current creator.</summary>
    public static WalkSurface BakeNavMeshFromPoints(IReadOnlyList<Vector3> points) =>
        BakeNavMeshFromPoints(points, layer: 0, material: null);

    /// <summary>Somewhere on the surface where nothing of another layer lies above it.</summary>
    public static Vector3 GetRandomPositionFromNavmeshSurface(WalkSurface surface, int mask)
    {
        Bounds bounds = surface.SourceBounds;
        for (int tries = 0; tries < 50; tries++)
        {
            Vector3 above = new(Rng.Shared.Range(bounds.Min.X, bounds.Max.X), 30, Rng.Shared.Range(bounds.Min.Z, bounds.Max.Z));
            if (Physics.Ray(above, -Vector3.UnitY, 31, -1, out Hit hit) && (mask >> hit.Collider!.Node.Layer & 1) != 0) return hit.Point;
        }
        GameLog.Write(typeof(LevelObjectsCreatorBase),
            GameLogLevel.DLevel3, "Could not find random position! Returned default center point of navmeshsurface");
        return bounds.Center;
    }

    /// <summary>
    /// Adds the corners of all cells, each once, and puts those on the border in order; those between four cells go into the
    /// second list.
    /// </summary>
    public static void SaveAllCornerPointsToListCounterClockwise(IReadOnlyList<Vector3> cornerOffsets, IReadOnlyList<Vector3> cells,
        List<Vector3> corners, List<Vector3> interior)
    {
        foreach (Vector3 cell in cells)
            foreach (Vector3 offset in cornerOffsets) corners.Add(cell + offset);
        for (int i = corners.Count - 1; i >= 0; i--)
        {
            Vector3 corner = corners[i];
            int cellsAround = 1;
            for (int j = i - 1; j >= 0; j--)
            {
                if (!IsAt(corners[j], corner)) continue;
                corners.RemoveAt(j);
                i--;
                cellsAround++;
            }
            if (cellsAround < 4) continue;
            interior.Add(corner);
            corners.RemoveAt(i);
        }
        SortVerticiesCounterClockWise(corners, cells);
    }

    /// <summary>The same for points of which only those along the border are one unit apart.</summary>
    public static void SortVerticiesCounterClockWiseOneRotation(List<Vector3> points, IReadOnlyList<Vector3> ignored) =>
        Trace(points, ignored, FindMatchingPoint);

    /// <summary>Whether the point lies inside the polygon, seen from above.</summary>
    public static bool PointInsideArea(Vector3 point, IReadOnlyList<Vector3> polygon)
    {
        bool inside = false;
        for (int i = 0, j = polygon.Count - 1; i < polygon.Count; j = i++)
        {
            Vector3 a = polygon[i], b = polygon[j];
            if (point.Z > a.Z != point.Z > b.Z && a.X + (point.Z - a.Z) / (b.Z - a.Z) * (b.X - a.X) < point.X) inside = !inside;
        }
        return inside;
    }
}
