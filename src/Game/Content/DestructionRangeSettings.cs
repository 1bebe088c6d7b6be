namespace Game;

public struct DestructionRangeSettings()
{
    public DestructionRange[] destructionRanges = [];
}
