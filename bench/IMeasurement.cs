namespace Bench;

/// <summary>One thing that can be measured; its class name is the name to ask for it by.</summary>
internal interface IMeasurement
{
    /// <summary>The numbers that stand behind its name; most take none.</summary>
    int[] Numbers { set { } }

    /// <summary>Measures, prints what it found and tells whether that is good enough.</summary>
    bool Run();
}
