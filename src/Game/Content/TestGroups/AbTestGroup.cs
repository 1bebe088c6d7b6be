namespace Game;

/// <summary>Values that a part of the players gets in place of the common ones.</summary>
public sealed class AbTestGroup
{
    public string groupName = "";
    public int percentageOfUsers = 50;
    public AbTestValue_Float[] floats = [];
    public AbTestValue_Int[] ints = [];
    public AbTestValue_Color[] colors = [];
    public AbTestValue_Flag[] flags = [];
    public MissionsAsset? missionsAsset;
    /// <summary>The missions as text, while the whole configuration travels as text.</summary>
    public HugeByteArray missionAssetBytes = new();
    public bool missionAssetNoInPlaceSerialize;
    public MissionIndexes missionIndexes = new();
    public BlockOverride[] blockOverrides = [];
    public FreeRunOpponent[] freeRunOpponents = [];
    public AbTestValue_ShopItem[] shop = [];

    // Nothing in the game reads these yet.
    public AbTestValue_Curve[] curves = [];
}
