namespace Game;

/// <summary>A block as a runner meets it: where he stands, and what he runs into.</summary>
internal sealed class Road(IEnumerable<RoadBox> boxes)
{
    /// <summary>What lies so much lower than the feet or less above them is stepped on.</summary>
    private const float Step = 0.5f;
    /// <summary>Feet above this pass a hole, whose edge the runner reaches with the next step.</summary>
    private const float AboveHoles = 0.15f;

    /// <summary>The boxes in the order in which one comes to them.</summary>
    public RoadBox[] Boxes { get; } = [.. boxes.OrderBy(box => box.Min.Z)];

    /// <summary>What of a block's objects and holes one runs into.</summary>
    /// <param name="drawn">The lanes of the objects that choose theirs by chance.</param>
    /// <param name="shape">The boxes of an object around its place.</param>
    public static Road Of(BlockTemplate block, IReadOnlyList<Lane> drawn, Func<BlockInfo.LaneObject, IEnumerable<RoadBox>> shape)
    {
        List<RoadBox> boxes = [];
        for (int i = 0, next = 0; i < block.LaneObjects.Length; i++)
        {
            BlockInfo.LaneObject placed = block.LaneObjects[i];
            Lane lane = placed.RandomizeLane ? drawn[next++] : placed.Lane;
            if (placed.CannotCollide || placed.GroupType == LaneObjectGroupType.Group) continue;
            if (ResLoad.GetLaneObjectAssetType(placed.ObjectType, ignored: false) != LaneObjectAssetType.Obstacle) continue;
            Vector3 place = LevelController.GetPlace(placed, lane);
            foreach (RoadBox box in shape(placed)) boxes.Add(box.At(place, i));
        }
        foreach (LaneTrigger hole in block.LevelTriggers)
            boxes.Add(new RoadBox(hole.center - hole.size / 2, hole.center + hole.size / 2));
        return new Road(boxes);
    }

    /// <summary>What the runner touches there.</summary>
    public RoadBox? Hit(float x, float z, float feet, bool isSliding)
    {
        (float aside, float ahead, float height) = isSliding ? (0.25f, 0.65f, 0.6f) : (0.45f, 0.45f, 1.3f);
        foreach (ref readonly RoadBox box in Boxes.AsSpan())
        {
            if (box.Min.Z >= z + ahead) return null;
            if (box.Max.Z <= z - ahead || x <= box.Min.X - aside || x >= box.Max.X + aside) continue;
            if (box.IsHole) { if (feet < AboveHoles) return box; }
            else if (box.Slope != 0 && MathF.Abs(x - (box.Min.X + box.Max.X) / 2) < Step) continue;
            else if (feet < box.Top(z + ahead) - Step && feet + height > box.Min.Y) return box;
        }
        return null;
    }

    /// <summary>The height at which the runner stands there, and whether he stands on a ramp.</summary>
    public float Floor(float x, float z, float feet, out bool isRamp)
    {
        float highest = 0;
        isRamp = false;
        foreach (ref readonly RoadBox box in Boxes.AsSpan())
        {
            if (box.Min.Z > z) break;
            if (box.IsHole || box.Max.Z < z || x < box.Min.X || x > box.Max.X) continue;
            float top = box.Top(z);
            if (top <= highest || top > feet + Step) continue;
            (highest, isRamp) = (top, box.Slope != 0);
        }
        return highest;
    }
}
