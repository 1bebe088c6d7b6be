namespace Game;

/// <summary>What one runs into, as it stands in an obstacle's template.</summary>
internal static class ObstacleBoxes
{
    /// <summary>The boxes around the place where the obstacle is put down, sized as a run sizes them.</summary>
    public static IEnumerable<RoadBox> Of(Node template)
    {
        LaneObject? root = template.Get<LaneObject>();
        Node? ramp = root == null ? null : root.RampCollider;
        foreach (BoxCollider box in template.FindAll<BoxCollider>())
        {
            if (box.Node == ramp) yield return Ramp(template, box);
            // The walls below a ramp count with it: one climbs from the front and runs into it from the side.
            else if (box.Node.Layer == LayerIds.layer_Obstacle && (ramp == null || box.Node.Parent != ramp))
            {
                (Vector3 size, Vector3 center) = (box.Size, box.Center);
                if (root != null && !root.CustomShape && root.MyCollider == box)
                    LaneObject.CalculateColliderSize(size, center, root.LaneObjectWidth, root.LaneObjectHeight, root.HoleSize, out size,
                        out center);
                center = template.PointToLocal(box.Node.PointToWorld(center));
                yield return new RoadBox(center - size / 2, center + size / 2);
            }
        }
    }

    /// <summary>A board that leans: it rises from the ground to the height of its upper edge.</summary>
    public static RoadBox Ramp(Node template, BoxCollider board)
    {
        Vector3 center = template.PointToLocal(board.Node.PointToWorld(board.Center));
        (float rise, float run) = MathF.SinCos(float.DegreesToRadians(90 - board.Node.LocalEuler.X));
        float length = run * board.Size.Y, top = center.Y + (rise * board.Size.Y + run * board.Size.Z) / 2;
        return new RoadBox(new Vector3(center.X - board.Size.X / 2, 0, center.Z - length / 2),
            new Vector3(center.X + board.Size.X / 2, top, center.Z + length / 2), rise / run);
    }
}
