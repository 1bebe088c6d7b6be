namespace Game;

public struct HighscoreRow
{
    /// <summary>Bytes in a message.</summary>
    public const int Size = 21;

    public long userId;
    public int score;
    public int rank;
    // Where the nick lies within the packet's nicks, in bytes.
    public int offsetNick;
    public sbyte nickLen;
}
