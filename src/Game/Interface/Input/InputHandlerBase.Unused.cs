// Nothing in the game calls these yet.
namespace Varnel.Input;

public abstract partial class InputHandlerBase
{
    /// <summary>Clicks at that place, unless too many fingers are down. The record stays in use until a frame without touches.</summary>
    public SwipeTouchRecord? TryClickScreenPosition(Vector3 position)
    {
        if (dragList.AddTouch(target: null, TouchStateTable.fingerIdMouse, position, default, GetTime()) is not { } record) return null;
        record.currentPhase = TouchPhase.Began;
        TouchBegan(record);
        record.currentPhase = TouchPhase.Ended;
        TouchEnded(record);
        inputUsedForFrame++;
        return record;
    }

    /// <summary>Clicks at that place and answers 0 when a listener with that action and argument has heard it.</summary>
    public int TryClickInputListener(Vector3 position, ID id, string? arg)
    {
        if (dragList.AddTouch(target: null, TouchStateTable.fingerIdMouse, position, default, GetTime()) is not { } record) return 2;
        int result = ClickListener(record, id, arg);
        LetGo(record);
        dragList.RemoveTouch(record);
        inputUsedForFrame++;
        return result;
    }

    /// <summary>Answers 0, or a number that tells what has gone wrong.</summary>
    private int ClickListener(SwipeTouchRecord record, ID id, string? arg)
    {
        record.currentPhase = TouchPhase.Began;
        if (!DispatchUIPointerEvents(record)) return 1;
        if (record.target == null) return 4;
        InputListener? pressed = record.target.Get<InputListener>();
        if (pressed == null || pressed.arg2 != id || (pressed.arg1 ?? "") != (arg ?? "")) return 5;
        record.currentPhase = TouchPhase.Ended;
        if (!DispatchUIPointerEvents(record)) return 6;
        if (record.targetUp != record.target) return 7;
        return record.targetUp.Live()?.Get<InputListener>() == pressed ? 0 : 3;
    }
}
