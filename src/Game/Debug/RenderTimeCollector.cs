namespace Game;

/// <summary>Measures how fast its camera draws. A run reports it.</summary>
public sealed partial class RenderTimeCollector : Component
{
    public static RenderTimeCollector? instance { get; private set; }

    /// <summary>Seconds until it measures, or infinity to wait.</summary>
    public float startDelay = 1;
    /// <summary>Without it a measurement goes on until <see cref="reset"/>.</summary>
    public bool autoReset = true;

    /// <summary>Pictures a second, over the last second.</summary>
    public float fps { get; private set; }

    public void reset(bool resetMinMax, bool clearLists) => NotYet.Say();

    protected override void OnCreate() => instance = this;
}
