// Nothing in the game calls these yet.
namespace Game;

public sealed partial class SDKManager
{
    public void ShowSplash() => Channel.ShowSplash();
    public void ShowFloatIcon(float x, float y) => Channel.ShowFloatIcon(x, y);
    public void setReportEvent(string report) => Channel.ReportEvent(report);
}
