namespace Game;

public enum BuildType { Base, Alpha, Beta, RC, Release }

/// <summary>What this build is, as the channel that publishes it knows it.</summary>
public static class AppConfig
{
    public const int CHANNEL = 1;
    public const string VERSION = "1.0.0";
    public const string BUILD_DATE_TIME = "221107";
    /// <summary>Nothing in the game reads it yet.</summary>
    public const BuildType BUILD_TYPE = BuildType.Release;

    /// <summary>Off, the game never looks for a channel.</summary>
    public static bool SDK_ON { get; } = true;
}
