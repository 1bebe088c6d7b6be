namespace Game;

public sealed partial class BlockTemplate
{
    /// <summary>How far the block reaches along the road.</summary>
    public float Length => BlockLength * LayerIds.LanePieceLength;

    /// <summary>How far the road goes up or down at this block.</summary>
    public float HeightChange => BlockType switch
    {
        BlockType.HighLaneEntrance => 8 * ResLoad.instance!.generalConfigsAsset.LayerHeight,
        BlockType.LowLaneEntrance => -8 * ResLoad.instance!.generalConfigsAsset.LayerHeight,
        _ => 0,
    };

    public bool IsJunction => BlockType is BlockType.Junction_Right or BlockType.Junction_Left or BlockType.Junction_LeftAndRight;

    /// <summary>One of the blocks that runs consist of.</summary>
    public bool IsRegular => BlockType is BlockType.Default or BlockType.Corridor or BlockType.Plug;

    /// <summary>A tunnel without a road: the runner uses its walls.</summary>
    public bool IsWallRun => BlockIdentifier.ToString().EndsWith("_Wal", StringComparison.Ordinal);

    public bool FitsSpeed(int step) => MinSpeed <= step && (MaxSpeed == 0 || step <= MaxSpeed);

    public bool CanBeMirrored => !TransitionBlock && BlockType is not (BlockType.FreeRunCheckpoint or BlockType.Stunt)
        && (objectFlags & (BlockFlags.ContainsSidewaysMoving | BlockFlags.DisableMirroring)) == 0;

    public bool HasObjectFlags(BlockFlags mask) => (mask & ~objectFlags) == 0;
}
