// Nothing in the game calls these yet.
namespace Varnel.Input;

public abstract partial class InputHandlerBase
{
    /// <summary>Clicks there, unless too many fingers are down. The record stays in use until a frame without touches.</summary>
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

    /// <summary>Clicks there and answers 0 when a listener with that action and argument has heard it.</summary>
    public int TryClickInputListener(Vector3 position, ID id, string? arg)
    {
        if (dragList.AddTouch(target: null, TouchStateTable.fingerIdMouse, position, default, GetTime()) is not { } record) return 2;
        int result = ClickListener(record, id, arg);
        LetGo(record);
        dragList.RemoveTouch(record);
        inputUsedForFrame++;
        return result;
    }
}
