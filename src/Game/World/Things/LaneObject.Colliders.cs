namespace Game;

public sealed partial class LaneObject
{
    /// <summary>The part of its lanes that a box fills: neighbours leave a little room.</summary>
    private const float PartOfLanes = 0.9f;

    public static float GetHeight(LaneObjectHeightType height) => (int)height * LevelController.LayerHeight;

    /// <summary>The box of an object of so many lanes and layers: from the top of the gap below it to the top of its layers.</summary>
    public static void CalculateColliderSize(Vector3 size, Vector3 center, byte width, LaneObjectHeightType height,
        LaneObjectHoleSize hole, out Vector3 newSize, out Vector3 newCenter)
    {
        float top = GetHeight(height), gap = (int)hole * 0.5f * LevelController.LayerHeight;
        newCenter = new Vector3(0, (top + gap) / 2, center.Z);
        newSize = new Vector3(LevelController.LaneWidth * width * PartOfLanes, top - gap, size.Z);
    }

    /// <summary>Gives a box its size. Other colliders stay as they are.</summary>
    public static void CalculateAndSetColliderSize(Collider? collider, byte width, LaneObjectHeightType height, LaneObjectHoleSize hole)
    {
        if (collider.Live() is not BoxCollider box) return;
        CalculateColliderSize(box.Size, box.Center, width, height, hole, out Vector3 size, out Vector3 center);
        box.Size = size;
        box.Center = center;
    }

    public void EnableColliders(bool enable)
    {
        if (MyColliderHolder != null && MyColliderHolder != Node) MyColliderHolder.Active = enable;
        if (RampCollider != null) RampCollider.Active = enable;
        if (MyCollider != null) MyCollider.Enabled = enable;
    }

    /// <summary>Scales the ramp's length: an object that comes towards the runner is run up in less time.</summary>
    internal void ScaleRampCollider(float scale)
    {
        if (RampCollider == null) return;
        BoxCollider box = RampCollider.Get<BoxCollider>()!;
        Vector3 position = RampCollider.Position, euler = RampCollider.LocalEuler, size = box.Size;
        GetScaledRampRotation(scale, ref position, MyColliderHolder!.Position, ref euler, ref size);
        RampCollider.Position = position;
        RampCollider.LocalEuler = euler;
        box.Size = size;
    }

    /// <summary>The ramp of an object whose length is scaled: as high, but steeper or flatter.</summary>
    public static void GetScaledRampRotation(float scale, ref Vector3 rampPosition, Vector3 pivot, ref Vector3 rampEuler,
        ref Vector3 rampSize)
    {
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(90 - rampEuler.X));
        float rise = rampSize.Y * sin, run = rampSize.Y * cos * scale;
        rampPosition.Z = pivot.Z + MathF.Abs(pivot.Z - rampPosition.Z) * scale;
        rampEuler.X = 90 - float.RadiansToDegrees(MathF.Atan2(rise, run));
        rampSize.Y = MathF.Sqrt(rise * rise + run * run);
    }
}
