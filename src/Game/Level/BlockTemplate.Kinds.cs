namespace Game;

public sealed partial class BlockTemplate
{
    /// <summary>How far the road goes up or down at this block.</summary>
    public float HeightChange => NotYet.Answer(0f);
    public bool IsJunction => NotYet.Answer(false);
    public bool CanBeMirrored => NotYet.Answer(false);
    public bool HasObjectFlags(BlockFlags mask) => (mask & ~objectFlags) == 0;
}
