namespace Game;

public sealed partial class GUIPanels : GUIPanelsBase
{
    public static GUIPanels? instance { get; private set; }

    protected override void OnCreate() => instance = this;
}
