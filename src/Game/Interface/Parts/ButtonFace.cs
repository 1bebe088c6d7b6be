namespace Game;

/// <summary>Shows that a finger is on the button: another picture, and what stands on it sinks.</summary>
public sealed class ButtonFace : Component, IPointerDown, IPointerUp
{
    private static readonly Vector3 Depth = new(0, 7, 0);

    public Sprite Pressed = null!;
    /// <summary>A picture that the game can give the button, and what that looks like pressed.</summary>
    public Sprite? Other;
    public Sprite? OtherPressed;

    private Sprite? raised;
    private Sprite? pressed;
    private bool isDown;

    public void OnPointerDown(PointerEvent e)
    {
        // A button that does nothing now does not give way.
        if (isDown || Node.Get<InputListener>().Live() is { IsRunning: false } || Node.Get<Image>().Live() is not { } image) return;
        isDown = true;
        raised = image.Sprite;
        image.Sprite = pressed = Other != null && raised == Other ? OtherPressed : Pressed;
        MoveContent(-Depth);
    }

    public void OnPointerUp(PointerEvent e) => Rise();
    protected override void OnDisable() => Rise();

    private void Rise()
    {
        if (!isDown) return;
        isDown = false;
        // The game may have given the button another picture meanwhile.
        if (Node.Get<Image>().Live() is { } image && image.Sprite == pressed) image.Sprite = raised;
        MoveContent(Depth);
    }

    private void MoveContent(Vector3 way)
    {
        for (int i = 0; i < Node.ChildCount; i++) Node.Child(i).LocalPosition += way;
    }
}
