/*
 * Turns lanes and layers into positions and keeps the ground height. With a LaneWidth of 4, an
 * object two lanes wide in the middle lane gets x = 2, half a lane to the right, since it can't be
 * centred on one lane; from three lanes on the middle is 0. RandomInt needs a live instance and a
 * generator for its stream.
 */
namespace Game;

public sealed partial class LevelController
{
    public static float LaneWidth => LaneObject.General.LaneWidth;
    public static float LayerHeight => LaneObject.General.LayerHeight;
    /// <summary>The middle of an object that is so many lanes wide.</summary>
    public static float GetLaneXPos(Lane lane, byte width) => width switch
    {
        < 2 => (int)lane * LaneWidth,
        2 => (lane == Lane.Middle ? 1 : (int)lane) * LaneWidth / 2,
        _ => 0,
    };

    /// <summary>
    /// The border belongs to the middle: with a LaneWidth of 4, both -2 and 2 give Middle, and 2.1
    /// gives Right.
    /// </summary>
    public static Lane GetClosestLane(float x) => MathF.Abs(x) <= LaneWidth / 2 ? Lane.Middle : x < 0 ? Lane.Left : Lane.Right;
    public static Lane GetRandomLane() => NotYet.Answer<Lane>(default);
    public static Lane GetRandomLane(RandomStream stream) => NotYet.Answer<Lane>(default);
    /// <summary>
    /// Gives 0 when there is no live controller, so it can be called outside a run.
    /// </summary>
    public static float GetGroundYPos() => instance.Live()?.CurrentGroundY ?? 0;
    public float CurrentGroundY { get; private set; }
    public void SetGroundYPos(float y) => CurrentGroundY = y;
    /// <summary>
    /// Relative, unlike SetGroundYPos: from 3, a dy of -1 gives 2.
    /// </summary>
    public void ChangeGroundYPos(float dy) => CurrentGroundY += dy;
    public static LaneLayer GetLayer(float y) => NotYet.Answer<LaneLayer>(default);
    public static float GetLayerYPos(LaneLayer layer) => NotYet.Answer(0f);
    public static float GetLayerYPos(float y) => NotYet.Answer(0f);
    /// <summary>Height above the ground.</summary>
    public static float GetObjectYPos(LaneLayer layer) => NotYet.Answer(0f);
    public static Vector3 GetObjectRotation(Lane lane) => NotYet.Answer<Vector3>(default);
    /// <summary>Both ends included.</summary>
    public static int RandomInt(int a, int b, RandomStream stream) => instance!.randGens[(int)stream].RangeInclusive(a, b);
    /// <summary>
    /// Hands over 0 and draws nothing, so the stream's generator doesn't advance.
    /// </summary>
    public static float RandomFloat(RandomStream stream) => NotYet.Answer(0f);
}
