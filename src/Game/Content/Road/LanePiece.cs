namespace Game;

/// <summary>One row of a block: left, middle and right.</summary>
public struct LanePiece()
{
    public LanePart[] LaneParts = [];
}
