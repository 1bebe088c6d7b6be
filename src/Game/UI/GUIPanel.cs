namespace Game;

/// <summary>Base of the game's panels: a panel with a background behind it.</summary>
public abstract class GUIPanel : GUIPanelBase
{
    /// <summary>None keeps what is shown.</summary>
    public UIBackgroundType panelBackground;
    /// <summary>The background stays when the panel goes, unless the closing call says otherwise.</summary>
    public bool manualBackgroundClose;

    public bool destroyBackgroundOnClose { get; private set; }

    public override void SetDestroyBackgroundOnClose(bool destroyBackground)
    {
        base.SetDestroyBackgroundOnClose(destroyBackground);
        destroyBackgroundOnClose = destroyBackground;
    }
}
