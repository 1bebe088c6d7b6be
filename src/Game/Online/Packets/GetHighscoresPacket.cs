/*
 * Asks for a stretch of the score list by offset and count and brings back its rows, along with
 * one extra player. Rows have a fixed size because their nicks are not in them: each row points
 * into one shared block, nicks, which follows the rows. Both methods must keep the same order.
 */
namespace Game;

/// <summary>Asks for a page of scores, and brings it.</summary>
public sealed class GetHighscoresPacket() : NetworkPacket(PacketId.GetHighscores)
{
    public int offset { get; set; }
    public int count { get; set; }
    /// <summary>A player who is told of beside the page.</summary>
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

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeInt32(offset);
        serializer.writeInt32(count);
        serializer.writeInt64(extraUserId);
        serializer.writeInt32(extraRank);
        serializer.writeInt32(extraScore);
        // The length is sent in bytes, two for each char, and must fit an sbyte: 63 chars give
        // 126, while 64 give 128 and throw.
        serializer.writeByte(checked((sbyte)(2 * extraName.Length)));
        serializer.writeStringBytes(extraName);
        serializer.writeInt32(highscores.Length);
        foreach (HighscoreRow row in highscores)
        {
            serializer.writeInt64(row.userId);
            serializer.writeInt32(row.score);
            serializer.writeInt32(row.rank);
            // Counts from the start of nicks, so 0 is the first byte; changing nicks means setting
            // the offsets anew.
            serializer.writeInt32(row.offsetNick);
            serializer.writeByte(row.nickLen);
        }
        writeLongBlock(serializer, nicks);
        serializer.writeByte(status);
        serializer.writeByte(friendsOnly);
    }

    protected override void readFields(PacketSerializer received)
    {
        offset = received.readInt32();
        count = received.readInt32();
        extraUserId = received.readInt64();
        extraRank = received.readInt32();
        extraScore = received.readInt32();
        // The length stands ahead of the text and must be read first.
        extraName = received.readStringBytes(Checked((sbyte)received.readByte()));
        // A row takes 8+4+4+4+1 = 21 bytes, which is HighscoreRow.Size; a new field in the row
        // must be added there too.
        highscores = makeEntries<HighscoreRow>(received, received.readInt32(), HighscoreRow.Size);
        // Rows are structs, so the ref is needed to fill the array and not a copy. The initializer
        // reads in the order in which it is written.
        foreach (ref HighscoreRow row in highscores.AsSpan())
            row = new HighscoreRow
            {
                userId = received.readInt64(), score = received.readInt32(), rank = received.readInt32(),
                offsetNick = received.readInt32(), nickLen = (sbyte)received.readByte(),
            };
        // Only from here on can a row's nick be looked up.
        nicks = readLongBlock(received);
        status = (sbyte)received.readByte();
        friendsOnly = (sbyte)received.readByte();
    }
}
