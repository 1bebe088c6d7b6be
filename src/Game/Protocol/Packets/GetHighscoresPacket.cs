namespace Game;

/// <summary>Asks for a page of scores, and brings it.</summary>
public sealed partial class GetHighscoresPacket() : NetworkPacket(PacketId.GetHighscores)
{
    public int offset { get; set; }
    public int count { get; set; }
    /// <summary>Somebody who is told of beside the page.</summary>
    public long extraUserId { get; set; }
    public int extraRank { get; set; }
    public int extraScore { get; set; }
    public string extraName { get; set; } = "";
    public HighscoreRow[] highscores { get; set; } = [];
    /// <summary>The nicks of all rows in one piece.</summary>
    public byte[] nicks { get; set; } = [];
    public sbyte status { get; set; }
    /// <summary>0 or 1.</summary>
    public sbyte friendsOnly { get; set; }
}
