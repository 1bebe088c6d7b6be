/*
 * Makes the Main created last reachable for all other code through a static property.
 */
namespace Game;

public sealed partial class Main : MainBase
{
    public static Main? instance { get; private set; }

    public FakePlayerNames notificationLog { get; } = new();

    protected override void OnCreate() => instance = this;
}
