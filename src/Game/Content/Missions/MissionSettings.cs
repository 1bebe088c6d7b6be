namespace Game;

/// <summary>The speed steps of missions that give none of their own, by star.</summary>
public sealed partial class MissionSettings
{
    public int defaultMinSpeed1 = 1;
    public int defaultMaxSpeed1 = 2;
    public int defaultMinSpeed2 = 2;
    public int defaultMaxSpeed2 = 3;
    public int defaultMinSpeed3 = 3;
    public int defaultMaxSpeed3 = 5;
}
