namespace Game;

/// <summary>The switches and addresses that the game runs with.</summary>
public sealed class Settings : SettingsBase
{
    public new static Settings? instance { get; private set; }

    /// <summary>The switches for development, once they are loaded.</summary>
    public static FeatureOnOff? Features => instance.Live()?.featuresAsset.Live();

    /// <summary>The game speaks with its server.</summary>
    public static bool Networking => Features.Live()?.networking == true;

    public FeatureOnOff? featuresAsset { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
        GameLog.Levels = static () => Features.Live()?.detailedDebugLevels ?? -1;
        MainBase.AddedHours = static () => Features.Live()?.CurrentTimeAddHours ?? 0;
    }
}
