/*
 * Turns values into the form the reports use and sends them through one gate, Report.
 */
namespace Game;

public sealed partial class Analytics
{
    private const string GuiPanelPrefix = "UiCanvas_";

    /// <summary>
    /// Gives 0 both when no ad is available and when Live() returns null.
    /// </summary>
    private static int AdAvailable => Main.instance.Live() is { IsAdAvailable: true } ? 1 : 0;

    private static string ShortName(PanelId panel) => TextUtil.RemovePrefix(panel.ToString(), GuiPanelPrefix);

    private static int Bit(bool value) => value ? 1 : 0;

    private void ReportValue(string name, int value, string reason) => Report(name, new() { ["value"] = value, ["reason"] = reason });

    /// <summary>For all that waits for a user.</summary>
    private void Report(string name, Dictionary<string, object> parameters)
    {
        // While silent, the event is dropped and not kept for later.
        if (!IsSilent) backend.LogEvent(name, parameters);
    }
}
