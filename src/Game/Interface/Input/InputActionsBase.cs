namespace Varnel.Input;

/// <summary>Decides who gets the touches that the interface leaves.</summary>
public abstract class InputActionsBase : Component
{
    protected internal static InputActionsBase? current { get; private set; }

    /// <summary>Zoom for one step of the wheel, before the sensitivity.</summary>
    private const float WheelZoom = 0.025f;

    /// <summary>Whether touches look for objects of the scene. Asked without a record, too.</summary>
    public virtual bool DoPhysicsRaycastsForInput(SwipeTouchRecord? record) =>
        Main.instance.Live()?.RuntimeStatisticsValues.GameState == GameState.ModelPreview;
    public virtual bool DoGraphicsRaycastsForInput(SwipeTouchRecord record) => true;
    /// <summary>Asked with what the interface has under the finger.</summary>
    public virtual bool DoGraphicsRaycastsCheckBeforeInputPhaseCheck(SwipeTouchRecord record, Node? hit) => true;

    public abstract void HandleTouch(SwipeTouchRecord record);
    public abstract void HandleMenuTouch(SwipeTouchRecord record, TouchPhase phase);
    public abstract void HandleGameTouch(SwipeTouchRecord record, TouchPhase phase);

    public virtual void handleMouseScroll(float amount) => ApplyZoom(amount * WheelZoom * InputHandler.instance!.mousePinchSensitivity);

    /// <summary>Zooms by how far the two fingers have moved apart, as a part of the picture's diagonal.</summary>
    public virtual void doPinchZoom(SwipeTouchRecord first, SwipeTouchRecord second)
    {
        InputHandler input = InputHandler.instance!;
        float moved = Distance(first.currentPos, second.currentPos) - Distance(first.lastPos, second.lastPos);
        ApplyZoom(moved / new Vector2(input.screenWidth, input.screenHeight).Length() * input.mousePinchSensitivity);
    }

    public virtual void ApplyZoom(float amount) { }

    protected override void OnCreate() => current = this;

    private static float Distance(Vector3 a, Vector3 b) => new Vector2(a.X - b.X, a.Y - b.Y).Length();
}
