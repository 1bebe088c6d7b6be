/*
 * Turns touches in the main menu, the model preview and the mission area into zooming, turning a
 * sphere and moving the preview. HandleMenuTouch stores a handler in the record when a touch
 * begins and runs it in the later phases. The handlers share Flag_UsedOnGesture: FindPartner sets
 * it on two fingers, and IsSingleDrag then refuses both, so a pinch does not drag as well.
 */
namespace Game;

// What touches do outside of a run. A touch keeps the handler of the state in which it began.
public sealed partial class InputActions
{
    private const string RotationSphere = "RotationSphere";
    private const float RayLength = 1000;

    public override void HandleMenuTouch(SwipeTouchRecord record, TouchPhase phase)
    {
        TouchHandler? handler = State switch
        {
            GameState.MainMenu => HandleMainMenuTouch,
            GameState.ModelPreview => HandleModelPreviewTouch,
            GameState.MissionArea => HandleMissionAreaTouch,
            _ => null,
        };
        // The current state only decides whether the stored handler runs; in a state without a
        // handler nothing is called.
        if (handler is null) return;
        if (phase == TouchPhase.Began) record.clickHandler = handler;
        record.InvokeClickHandler(phase);
    }

    private void HandleMainMenuTouch(SwipeTouchRecord record, TouchPhase phase)
    {
        if (!EndsGesture(phase) && FindPartner(record, phase) is { } other) doPinchZoom(record, other);
    }

    private void HandleModelPreviewTouch(SwipeTouchRecord record, TouchPhase phase)
    {
        if (EndsGesture(phase)) return;
        // The sphere has the first claim on a drag; the preview moves only when TurnSphere returns
        // false.
        if (IsSingleDrag(record, phase) && !TurnSphere(record)) MovePreview(record);
        // A finger that comes down is only paired here; unlike in the main menu, zooming waits for
        // its next phase.
        if (FindPartner(record, phase) is { } other && phase != TouchPhase.Began) doPinchZoom(record, other);
    }

    private void HandleMissionAreaTouch(SwipeTouchRecord record, TouchPhase phase)
    {
        if (EndsGesture(phase)) return;
        if (IsSingleDrag(record, phase)) TurnSphere(record);
        // Called only for the flags it sets: paired fingers no longer turn the sphere.
        FindPartner(record, phase);
    }

    private static bool EndsGesture(TouchPhase phase)
    {
        if (phase < TouchPhase.Ended) return false;
        InputHandler.instance!.clearGesture();
        return true;
    }

    private static bool IsSingleDrag(SwipeTouchRecord record, TouchPhase phase) =>
        phase == TouchPhase.Moved && !record.HasFlag(TouchRecord.Flag_UsedOnGesture);

    /// <summary>The other finger of the gesture. A second finger that comes down begins one.</summary>
    private static SwipeTouchRecord? FindPartner(SwipeTouchRecord record, TouchPhase phase)
    {
        TouchStateTable table = InputHandler.instance!.dragList;
        if (phase == TouchPhase.Began && !record.HasFlag(TouchRecord.Flag_UsedOnGesture) && table.numTouches > 1)
            foreach (SwipeTouchRecord other in table.dragList)
            {
                if (!IsOther(record, other) || other.currentPhase >= TouchPhase.Ended) continue;
                record.SetFlag(TouchRecord.Flag_UsedOnGesture);
                other.SetFlag(TouchRecord.Flag_UsedOnGesture);
                // Without a target TurnSphere returns false for both fingers.
                record.target = other.target = null;
                break;
            }
        if (record.HasFlag(TouchRecord.Flag_UsedOnGesture))
            foreach (SwipeTouchRecord other in table.dragList)
                if (IsOther(record, other) && other.HasFlag(TouchRecord.Flag_UsedOnGesture)) return other;
        return null;
    }

    private static bool IsOther(SwipeTouchRecord record, SwipeTouchRecord other) =>
        other.touchId != TouchStateTable.badFingerId && other.touchId != record.touchId;

    /// <summary>Turns the sphere that the touch began on, as if the finger held its surface.</summary>
    private static bool TurnSphere(SwipeTouchRecord record)
    {
        if (record.target.Live() is not Node { Name: RotationSphere } sphere || MainBase.ActiveCamera.Live() is not Camera camera
            || !Meet(camera, record.currentPos, sphere, out Vector3 now) || !Meet(camera, record.lastPos, sphere, out Vector3 before))
            return false;
        record.currentWorldPos = now;
        // The axis equals (before - middle) x (now - middle), so the turn carries the old point
        // towards the new one. With the middle at 0, from (0, 0, 1) to (1, 0, 0) it is (0, 1, 0),
        // and the angle is 90 degrees.
        Vector3 middle = sphere.Position, axis = Vector3.Cross(now - before, middle - now);
        // A resting finger gives an axis of zero length, which Normalize would turn into NaN.
        if (axis.LengthSquared() > 1e-12f)
            sphere.Rotation = Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis),
                MathX.Angle(middle - before, middle - now) * MathX.DegToRad) * sphere.Rotation;
        return true;
    }

    private static bool Meet(Camera camera, Vector3 pixel, Node sphere, out Vector3 point)
    {
        Ray ray = camera.ScreenRay(new Vector2(pixel.X, pixel.Y));
        // The mask holds the sphere's layer alone, so things on other layers do not stop the ray.
        bool met = Physics.Ray(ray.Origin, ray.Direction, RayLength, 1 << sphere.Layer, out Hit hit);
        point = hit.Point;
        return met;
    }

    /// <summary>Moves the camera of the model preview by what the finger has passed over on the ground.</summary>
    private static partial void MovePreview(SwipeTouchRecord record);

    private static Vector3? GroundAt(Camera camera, Vector3 pixel)
    {
        Ray ray = camera.ScreenRay(new Vector2(pixel.X, pixel.Y));
        // Solves origin.Y + distance * direction.Y = 0: from height 10 with a direction Y of -0.5
        // the distance is 20. A ray that points up from there gives a negative distance and a
        // level one an infinite one; both end as null.
        float distance = -ray.Origin.Y / ray.Direction.Y;
        return distance > 0 && float.IsFinite(distance) ? ray.At(distance) : null;
    }
}
