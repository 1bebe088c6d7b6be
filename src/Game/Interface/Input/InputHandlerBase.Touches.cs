/*
 * Turns the mouse and the fingers into records that last from press to release. The two Poll
 * methods feed Press, Move and Release, which look up the record by finger id, bring it up to date
 * and pass it to TouchBegan, TouchMoved or TouchEnded. Those tell the interface first, and then a
 * click handler or the current InputActionsBase, depending on where the touch is or began. Rays
 * into the scene leave their end in lastHitPoint, which all touches share, so it has to be read
 * right after the ray.
 */
namespace Varnel.Input;

public abstract partial class InputHandlerBase
{
    /// <summary>
    /// In units of the scene; what lies farther away counts as not met.
    /// </summary>
    private const float RayLength = 1000;

    /// <summary>The world point of a touch that has met nothing.</summary>
    public static readonly Vector3 noHitPosition = new(float.NaN);

    /// <summary>Where the last ray into the scene has ended.</summary>
    public Vector3 lastHitPoint { get; private set; } = noHitPosition;

    private void PollMouse()
    {
        // Without a camera the mouse adds nothing to touchCount, so if no finger is down either,
        // PollTouches ends a press that is still held.
        if (MainBase.ActiveCamera == null) return;
        Mouse mouse = Engine.Input.Mouse;
        Vector3 at = new(mouse.Position, 0);
        if (mouse.Down)
        {
            touchCount++;
            // Only new presses are refused. Moves and releases still pass, so that a touch already
            // under way can end properly.
            if (inputUsedForFrame < 1) Press(TouchStateTable.fingerIdMouse, at, lastHitPoint, GetTime());
        }
        if (mouse.Held)
        {
            touchCount++;
            Move(TouchStateTable.fingerIdMouse, at, GetTime());
        }
        if (mouse.Up)
        {
            touchCount++;
            Release(TouchStateTable.fingerIdMouse, TouchPhase.Ended, at, GetTime());
        }
        // The wheel counts only strictly inside the picture; at X = 0 it does nothing.
        if (mouse.Wheel != 0 && at.X > 0 && at.X < screenWidth && at.Y > 0 && at.Y < screenHeight)
            InputActionsBase.current.Live()?.handleMouseScroll(-mouse.Wheel);
    }

    private void PollTouches()
    {
        IReadOnlyList<Touch> touches = Engine.Input.Touches;
        touchCount += touches.Count;
        // The mouse has been counted by now, so holding its button keeps its record alive while no
        // finger is down.
        if (touchCount == 0) FreeAll();
        for (int i = 0; i < touches.Count; i++)
            ProcessTouch(touches[i].Phase, new Vector3(touches[i].Position, 0), touches[i].Id, GetTime());
    }

    /// <summary>Frees all records, and ends touches whose release was never told.</summary>
    private void FreeAll()
    {
        foreach (SwipeTouchRecord record in dragList.dragList)
        {
            if (record.touchId == TouchStateTable.badFingerId) continue;
            LetGo(record);
            // Only the interface and the click handler hear of this end; HandleTouch is not
            // called.
            record.InvokeClickHandler(TouchPhase.Ended);
            record.Reset();
        }
        dragList.numTouches = 0;
    }

    private void ProcessTouch(TouchPhase phase, Vector3 position, int fingerId, float time)
    {
        // Any phase but these two and Began is a release, so a cancelled touch gives its record
        // back as well.
        if (phase is TouchPhase.Moved or TouchPhase.Stationary) Move(fingerId, position, time);
        else if (phase != TouchPhase.Began) Release(fingerId, phase, position, time);
        else if (inputUsedForFrame < 1) Press(fingerId, position, noHitPosition, time);
    }

    /// <summary>A finger that finds no free record is not followed at all.</summary>
    private void Press(int fingerId, Vector3 position, Vector3 worldPosition, float time)
    {
        if (dragList.AddTouch(target: null, fingerId, position, worldPosition, time) is not { } record) return;
        record.currentPhase = TouchPhase.Began;
        TouchBegan(record);
    }

    private void Move(int fingerId, Vector3 position, float time)
    {
        if (dragList.FindTouch(fingerId) is not { } record) return;
        // Worked out anew from the position: a finger reported as moved that is still on the same
        // pixel becomes Stationary.
        record.currentPhase = position == record.lastPos ? TouchPhase.Stationary : TouchPhase.Moved;
        record.currentPos = position;
        record.timeCurrent = time;
        TouchMoved(record);
    }

    private void Release(int fingerId, TouchPhase phase, Vector3 position, float time)
    {
        if (dragList.FindTouch(fingerId) is not { } record) return;
        record.currentPhase = phase;
        record.currentPos = position;
        record.timeCurrent = time;
        TouchEnded(record);
        LetGo(record);
        // Must come last, since the steps above still use the record and a new press may take it
        // afterwards.
        dragList.RemoveTouch(fingerId);
    }

    private void TouchBegan(SwipeTouchRecord record)
    {
        LogPhase(record);
        record.SetFlag(TouchRecord.Flag_HandledThisFrame);
        bool onInterface = DispatchUIPointerEvents(record);
        // Kept for the whole touch: TouchMoved reads it to hold back from the game what began
        // here.
        record.SetFlag(TouchRecord.Flag_PressingGraphicsComponentBegan, onInterface);
        if (onInterface) record.InvokeClickHandler(record.currentPhase);
        else
        {
            record.target = fireRay(record);
            InputActionsBase.current.Live()?.HandleTouch(record);
        }
        record.lastPos = record.currentPos;
        record.lastWorldPos = record.currentWorldPos;
    }

    private void TouchMoved(SwipeTouchRecord record)
    {
        LogPhase(record);
        // The answer is not used, because where the touch began decides who hears of the move, not
        // what it is over now.
        DispatchUIPointerEvents(record);
        // What began on the interface never reaches the game.
        if (!record.InvokeClickHandler(record.currentPhase) && !record.HasFlag(TouchRecord.Flag_PressingGraphicsComponentBegan))
            InputActionsBase.current.Live()?.HandleTouch(record);
        Remember(record);
    }

    private void TouchEnded(SwipeTouchRecord record)
    {
        LogPhase(record);
        bool onInterface = DispatchUIPointerEvents(record);
        record.SetFlag(TouchRecord.Flag_PressingGraphicsComponentEnd, onInterface);
        if (!onInterface) record.targetUp = fireRay(record);
        record.currentWorldPos = lastHitPoint;
        if (onInterface) record.InvokeClickHandler(record.currentPhase);
        else if (!record.InvokeClickHandler(TouchPhase.Ended)) InputActionsBase.current.Live()?.HandleTouch(record);
        // Dropped after the end, so that FreeAll cannot tell it a second time if the record is
        // still in use then.
        record.clickHandler = null;
        Remember(record);
    }

    /// <summary>
    /// Runs after everyone has been told, because they compare current with last: for a move from X
    /// = 100 to 130 they must still find 100 in lastPos.
    /// </summary>
    private static void Remember(SwipeTouchRecord record)
    {
        record.lastPos = record.currentPos;
        record.lastWorldPos = record.currentWorldPos;
        record.timeLast = record.timeCurrent;
    }

    /// <summary>What stands in the scene under the touch, where the game asks for that.</summary>
    public Node? fireRay(SwipeTouchRecord record)
    {
        // A missing InputActionsBase gives null, which is not true either, so no ray is cast.
        if (InputActionsBase.current.Live()?.DoPhysicsRaycastsForInput(null) != true)
        {
            // Its parts are NaN, so == is false even against noHitPosition itself; test with
            // float.IsNaN.
            lastHitPoint = noHitPosition;
            return null;
        }
        Node? met = RaycastFromScreen(record.currentPos);
        record.currentWorldPos = lastHitPoint;
        return met;
    }

    private Node? RaycastFromScreen(Vector3 point)
    {
        // Leaves lastHitPoint as the ray before has set it.
        if (MainBase.ActiveCamera.Live() is not Camera camera) return null;
        Ray ray = camera.ScreenRay(new Vector2(point.X, point.Y));
        bool met = Physics.Ray(ray.Origin, ray.Direction, RayLength, layerMask, out Hit hit);
        lastHitPoint = met ? hit.Point : noHitPosition;
        return met ? hit.Collider!.Node : null;
    }

    private void LogPhase(SwipeTouchRecord record) => GameLog.Write(this, GameLogLevel.DInputs,
        $"HandleTouch phase {record.currentPhase} pos {record.currentPos} fingerId {record.touchId} time {record.timeCurrent}");
}
