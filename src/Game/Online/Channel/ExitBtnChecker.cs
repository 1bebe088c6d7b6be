namespace Game;

/// <summary>Lets the channel ask the player whether he wants to leave, where it can. Nothing in the game uses it yet.</summary>
public sealed class ExitBtnChecker : Component
{
    protected override void OnFrame()
    {
        if (Input.Down(Key.Escape) && KeldaSdk.Instance.HasExit) KeldaSdk.Instance.Exit();
    }
}
