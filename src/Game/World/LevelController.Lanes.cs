namespace Game;

public sealed partial class LevelController
{
    public static float LaneWidth => LaneObject.General.LaneWidth;
    public static float LayerHeight => LaneObject.General.LayerHeight;

    public float CurrentGroundY { get; private set; }
    public void SetGroundYPos(float y) => CurrentGroundY = y;
    public void ChangeGroundYPos(float dy) => CurrentGroundY += dy;
    public static float GetGroundYPos() => instance.Live()?.CurrentGroundY ?? 0;

    /// <summary>The x of the middle of an object that is so many lanes wide.</summary>
    public static float GetLaneXPos(Lane lane, byte width) => width switch
    {
        < 2 => (int)lane * LaneWidth,
        2 => (lane == Lane.Middle ? 1 : (int)lane) * LaneWidth / 2,
        _ => 0,
    };

    public static Lane GetClosestLane(float x) => MathF.Abs(x) <= LaneWidth / 2 ? Lane.Middle : x < 0 ? Lane.Left : Lane.Right;

    /// <summary>Where something stands on its block when it comes in this lane.</summary>
    public static Vector3 GetPlace(in BlockInfo.LaneObject thing, Lane lane) => thing.CustomPosition ? thing.Position
        : new Vector3(GetLaneXPos(lane, thing.Width), GetObjectYPos(thing.Layer), thing.Position.Z);

    /// <summary>The nearest of the three heights on which one runs.</summary>
    public static LaneLayer GetLayer(float y) => (LaneLayer)Math.Clamp((y - GetGroundYPos()) / LayerHeight + 0.5f, 0, 2);

    /// <summary>The y of a layer. Only the heights on which one runs go up and down with the ground.</summary>
    public static float GetLayerYPos(LaneLayer layer) => GetObjectYPos(layer) + (layer <= LaneLayer.Top ? GetGroundYPos() : 0);

    /// <summary>The height of a layer above the ground.</summary>
    public static float GetObjectYPos(LaneLayer layer) => layer switch
    {
        LaneLayer.Middle => LayerHeight,
        LaneLayer.Top => 2 * LayerHeight,
        LaneLayer.LevelBelow => -8 * LayerHeight,
        LaneLayer.LevelAbove => 8 * LayerHeight,
        LaneLayer.H4 => 4 * LayerHeight,
        LaneLayer.H5 => 5 * LayerHeight,
        LaneLayer.Collectable_H4 => 6.5f,
        LaneLayer.Collectable_H5 => 9,
        _ => 0,
    };
}
