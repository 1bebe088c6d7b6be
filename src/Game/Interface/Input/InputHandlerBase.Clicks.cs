/*
 * Sends made-up touches down the path of real ones, to warm it up or to test what a click reaches.
 */
namespace Varnel.Input;

// Clicks that no finger makes.
public abstract partial class InputHandlerBase
{
    /// <summary>A tap that nobody sees, so that the first real one finds everything ready.</summary>
    public void Warmup()
    {
        ProcessTouch(TouchPhase.Began, default, fingerId: 0, time: 0);
        ProcessTouch(TouchPhase.Ended, default, fingerId: 0, time: 0);
        // Called directly, because fireRay casts no ray unless the game asks for one.
        RaycastFromScreen(default);
    }

    /// <summary>
    /// The caller answers 2 itself, when no record is free.
    /// </summary>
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
        // 3 means that the click itself has removed the listener or its node.
        return record.targetUp.Live()?.Get<InputListener>() == pressed ? 0 : 3;
    }
}
