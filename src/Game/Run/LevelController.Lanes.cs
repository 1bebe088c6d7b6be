namespace Game;

public sealed partial class LevelController
{
    public static float LaneWidth => NotYet.Answer(0f);
    public static float LayerHeight => NotYet.Answer(0f);
    /// <summary>The middle of an object that is so many lanes wide.</summary>
    public static float GetLaneXPos(Lane lane, byte width) => NotYet.Answer(0f);
    public static Lane GetClosestLane(float x) => NotYet.Answer<Lane>(default);
    public static Lane GetRandomLane() => NotYet.Answer<Lane>(default);
    public static Lane GetRandomLane(RandomStream stream) => NotYet.Answer<Lane>(default);
    public static float GetGroundYPos() => NotYet.Answer(0f);
    public float CurrentGroundY => NotYet.Answer(0f);
    public void SetGroundYPos(float y) => NotYet.Say();
    public void ChangeGroundYPos(float dy) => NotYet.Say();
    public static LaneLayer GetLayer(float y) => NotYet.Answer<LaneLayer>(default);
    public static float GetLayerYPos(LaneLayer layer) => NotYet.Answer(0f);
    public static float GetLayerYPos(float y) => NotYet.Answer(0f);
    /// <summary>Height above the ground.</summary>
    public static float GetObjectYPos(LaneLayer layer) => NotYet.Answer(0f);
    public static Vector3 GetObjectRotation(Lane lane) => NotYet.Answer<Vector3>(default);
    /// <summary>Both ends included.</summary>
    public static int RandomInt(int a, int b, RandomStream stream) => NotYet.Answer(0);
    public static float RandomFloat(RandomStream stream) => NotYet.Answer(0f);
}
