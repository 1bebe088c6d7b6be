namespace Game;

/// <summary>The top bar: coins, energy, tokens, and the run's own signs.</summary>
public sealed partial class UIController : Component
{
    public static UIController? instance { get; private set; }

    /// <summary>A button opened the panel that comes next.</summary>
    public static bool BtnClick_OpenPanel { get; set; }

    public UICanvas UIResourceCanvas = null!;
    public UiRect CoinsHolder = null!;
    public UiRect EnergyHolder = null!;
    public UiRect PauseButton = null!;
    public Node CoinAdd = null!;
    public UiText ConnectedToServerText = null!;

    /// <summary>1 while a stunt upgrade tries to pay.</summary>
    public int StuntUp { get; set; }
    public TopLeftResource currentTopLeftResource { get; set; }
    public bool topLeftResourceFlipOnGoing { get; private set; }

    protected override void OnCreate() => instance = this;
}
