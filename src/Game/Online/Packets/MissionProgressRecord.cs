namespace Game;

public struct MissionProgressRecord
{
    /// <summary>Bytes in a message.</summary>
    public const int Size = 6;

    public int progress;
    public sbyte completed;
    public sbyte claimed;
}
