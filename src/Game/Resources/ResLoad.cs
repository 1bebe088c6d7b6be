namespace Game;

/// <summary>The game's things by name and number, and the data assets that everybody reads.</summary>
public sealed partial class ResLoad : ResLoadBase
{
    public static ResLoad? instance { get; private set; }

    public static LaneObjectAssetType GetLaneObjectAssetType(LaneObjectType type, bool ignored) => NotYet.Answer(LaneObjectAssetType.None);

    protected override void OnCreate() => instance = this;
}
