namespace Game;

public sealed partial class LaneObject
{
    public void ProcessHit(MovementController controller, Hit hit) => NotYet.Say();
    public void EnableColliders(bool enable) => NotYet.Say();
    public static float GetHeight(LaneObjectHeightType height) => (int)height * LevelController.LayerHeight;

    /// <summary>The box that an object of so many lanes and layers has, seen from the size of its picture.</summary>
    public static void CalculateColliderSize(Vector3 size, Vector3 center, byte width, LaneObjectHeightType height,
        LaneObjectHoleSize hole, out Vector3 newSize, out Vector3 newCenter) =>
        (newSize, newCenter) = NotYet.Answer((size, center));
    public static void CalculateAndSetColliderSize(Collider? collider, byte width, LaneObjectHeightType height,
        LaneObjectHoleSize hole) =>
        NotYet.Say();

    internal void ScaleRampCollider(float scale) => NotYet.Say();
    /// <summary>The ramp of an object whose length is scaled: as high, but steeper or flatter.</summary>
    public static void GetScaledRampRotation(float scale, ref Vector3 rampPosition, Vector3 pivot, ref Vector3 rampEuler,
        ref Vector3 rampSize) =>
        NotYet.Say();
}
