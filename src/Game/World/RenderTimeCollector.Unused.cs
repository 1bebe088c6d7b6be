// Nothing in the game calls these yet.
namespace Game;

public sealed partial class RenderTimeCollector
{
    /// <summary>The average of the windows that are not yet in the run's report; −1 when there are none.</summary>
    public float getAvgFps() => GetListAverage(listFps);
    public float getAvgRenderTime() => GetListAverage(listRenderTime);
}
