/*
 * Keeps the input handler that was created last within static reach.
 */
namespace Game;

public sealed class InputHandler : InputHandlerBase
{
    public static InputHandler? instance { get; private set; }

    protected override void OnCreate() => instance = this;
}
