namespace Game;

public sealed partial class Analytics
{
    /// <summary>Reports a panel that has opened.</summary>
    public partial void ScreenShown(PanelId screen, PanelId previous, GUIPanelBase? panel, PopupType popup, string? reasonOverride);
}
