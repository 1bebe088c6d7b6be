/*
 * Keeps the lane he is in, the one he settled in and the one asked for as separate values, and
 * offers hooks for camera and warp.
 */
namespace Game;

public abstract partial class MovementController
{
    public Lane CurrentLane { get; set; }
    /// <summary>Where the last lane change ended.</summary>
    public Lane SettledLane { get; set; }
    public Lane RequestedLane { get; set; }
    public LaneLayer CurrentLayer { get; set; }

    public virtual void AdjustCameraToLane(Lane lane) => NotYet.Say();
    /// <summary>
    /// Goes through the virtual method, so overriding that one changes both.
    /// </summary>
    public virtual void AdjustCameraToCurrentLane() => AdjustCameraToLane(CurrentLane);
    public virtual void WarpToLane(Lane lane, float seconds) => NotYet.Say();
}
