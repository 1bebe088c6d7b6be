namespace Varnel.Input;

/// <summary>Decides who gets the touches that the interface leaves.</summary>
public abstract partial class InputActionsBase : Component
{
    /// <summary>Whether touches look for objects of the scene. Asked without a record, too.</summary>
    public virtual bool DoPhysicsRaycastsForInput(SwipeTouchRecord? record) =>
        Main.instance.Live()?.RuntimeStatisticsValues.GameState == GameState.ModelPreview;
    public virtual bool DoGraphicsRaycastsForInput(SwipeTouchRecord record) => true;
    /// <summary>Asked with what the interface has under the finger.</summary>
    public virtual bool DoGraphicsRaycastsCheckBeforeInputPhaseCheck(SwipeTouchRecord record, Node? hit) => true;

    public virtual void HandleTouch(SwipeTouchRecord record) => NotYet.Say();
    public abstract void HandleMenuTouch(SwipeTouchRecord record, TouchPhase phase);
    public abstract void HandleGameTouch(SwipeTouchRecord record, TouchPhase phase);

    public virtual void handleMouseScroll(float amount) => NotYet.Say();
    public virtual void doPinchZoom(SwipeTouchRecord first, SwipeTouchRecord second) => NotYet.Say();
    public virtual void ApplyZoom(float amount) { }
}
