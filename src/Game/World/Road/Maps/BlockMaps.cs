/*
 * Reads a file of maps in two steps: Lines hands each line to the head or to a block, then Read
 * joins the finished blocks into one record. An indented line goes to the block begun last;
 * another one is a head line or begins a block. Blocks are finished only after the last line,
 * since they draw on the head and on lines of their own that come late. A head may take over
 * another file's head, whose reader fills the same MapHead.
 */
namespace Game;

/// <summary>Turns a file of maps, line by line, into the values of a <see cref="BlockInfo"/>.</summary>
internal sealed class BlockMaps(ContentFile file, MapHead head, string[] around)
{
    private readonly List<MapBlock> blocks = [];

    public BlockMaps(ContentFile file) : this(file, new MapHead(), []) { }

    public MapHead Head => head;

    public Doc Read()
    {
        Lines(headOnly: false);
        MapValues values = new(file);
        Doc start = file.NewValue(DocKind.Null, 1, 1);
        return values.Record(start, ("Blocks", values.List(start, blocks.Select(static block => block.Finish()))));
    }

    /// <summary>What is wrong in a line is reported, and the next one read: a designer sees all faults at once.</summary>
    private void Lines(bool headOnly)
    {
        int number = 0;
        foreach (string text in file.Text.Split('\n'))
        {
            number++;
            try
            {
                MapWords words = MapWords.Split(file, text, number);
                if (words.Peek is null) continue;
                if (char.IsWhiteSpace(text[0]))
                    (blocks.LastOrDefault() ?? throw words.At.Fault("this line belongs to no block")).Line(words);
                else if (!HeadLine(words))
                {
                    // The first line that begins a block ends the head, so a file that is only
                    // taken from adds no blocks.
                    if (headOnly) return;
                    Begin(words);
                }
            }
            catch (DocException e) { file.Report(e); }
        }
    }

    private bool HeadLine(MapWords words)
    {
        if (words.PeekSecond == "=")
        {
            Doc word = words.Take("");
            words.Take("");
            // A word set twice keeps its later thing, so a line below "from" overrides what the
            // other file gave.
            head.Words[word.AsText()] = head.TakeThing(words, file) with { Word = word };
            words.End();
            return true;
        }
        if (words.Skip("site")) head.Site = words.Take("which site?");
        else if (words.Skip("props")) head.Dressing = MapDressing.Take(words);
        else if (words.Skip("sky"))
        {
            head.OpenLand.Clear();
            while (words.Peek is not null) head.OpenLand.Add(MapBlock.FileNumber(words.At, words.Take("").AsText()));
        }
        else if (words.Skip("from")) TakeHead(words.Take("from which file?"));
        else return false;
        words.End();
        return true;
    }

    private void TakeHead(Doc path)
    {
        ContentFile other = file.Open(path);
        // around holds the files now being taken from: if A takes B and B takes A, the reader of B
        // has [A] and stops there.
        if (other.Path == file.Path || around.Contains(other.Path)) throw path.Fault(path.AsText() + " would have to contain itself");
        new BlockMaps(other, head, [.. around, file.Path]).Lines(headOnly: true);
    }

    private void Begin(MapWords words)
    {
        Doc name = words.Take("");
        MapBlock? same = blocks.Find(block => block.Name.AsText() == name.AsText());
        MapBlock block = new(file, head, name);
        // Added before the check for a double, so that the indented lines below go to this block
        // and not to the one before it.
        blocks.Add(block);
        if (same is not null)
            throw name.Fault(name.AsText() + " is here already, in line " + same.Name.Line.ToString(CultureInfo.InvariantCulture));
        block.Describe(words);
    }
}
