namespace Game;

public sealed partial class Analytics
{
    /// <summary>To be told of each panel that opens.</summary>
    public partial void ScreenShown(PanelId screen, PanelId previous, GUIPanelBase? panel, PopupType popup, string? reasonOverride);
}
