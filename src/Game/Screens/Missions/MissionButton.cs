namespace Game;

/// <summary>The parts of a button that stands for one mission. No screen uses it yet.</summary>
public sealed class MissionButton : Component
{
    public InputListener InputListener = null!;
    public Image BackgroundImage = null!;
    public UiText MissionNumberText = null!;
    public Image LockedImage = null!;
    public Image DoneImage = null!;
    public Image UnlockImage = null!;
    public Node StarsHolder = null!;
    public Image[] StarImages = [];
}
