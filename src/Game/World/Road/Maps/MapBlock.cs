/*
 * Holds what the lines say of one block and sends each line to its reader. BlockMaps makes the
 * block, calls Describe with the words behind the name, then Line for each indented line, and
 * Finish at the end. Describe comes first because it sets pieces, against which Inside checks
 * where things stand. The readers store values in the collections below, and only Finish puts them
 * together.
 */
namespace Game;

/// <summary>One block of a file of maps, while its lines are read.</summary>
/// <remarks>
/// Things: rows of things and holes, coins, and what is put down by itself.<br/>
/// Ground: the road, the land beside it and its props, as written or by chance.<br/>
/// Result: the block as an asset's file would write it.
/// </remarks>
internal sealed partial class MapBlock(ContentFile file, MapHead head, Doc name)
{
    private const float PieceLength = LayerIds.LanePieceLength;

    /// <summary>
    /// Handed to Unknown with a word that Describe does not know. A new word in Describe belongs
    /// here too.
    /// </summary>
    private static readonly string[] Words =
    [
        .. Enum.GetNames<BlockType>(), .. Enum.GetNames<BlockDifficulty>(), .. Enum.GetNames<BlockFlags>(), "steps", "pieces", "to", "end",
        "mission",
    ];

    private readonly MapValues values = new(file);
    /// <summary>
    /// A name that the enumeration lacks gives None, so such blocks share the same seeds for
    /// chance.
    /// </summary>
    private readonly BlockIdentifier identifier = Enum.TryParse(name.AsText(), out BlockIdentifier known) ? known : BlockIdentifier.None;
    private readonly List<Doc> targets = [];
    private readonly List<KeyValuePair<string, Doc>> fields = [];
    private readonly List<Doc> objects = [];
    private readonly List<Doc> props = [];
    private readonly HashSet<(int Piece, int Lane)> holes = [];
    private readonly Dictionary<(int Piece, int Lane), (Doc At, int Part, float Layer)> road = [];
    private readonly Dictionary<int, (Doc At, int Slice)> land = [];
    /// <summary>
    /// Taken when the block begins: a "props" line of the head further down does not reach it, and
    /// one in the block replaces it for this block alone.
    /// </summary>
    private MapDressing dressing = head.Dressing;
    /// <summary>
    /// The name's ending only gives the starting value; a type named in Describe overrides it.
    /// </summary>
    private BlockType type = name.AsText() switch
    {
        var text when text.EndsWith("_Cor", StringComparison.Ordinal) => BlockType.Corridor,
        var text when text.EndsWith("_Plu", StringComparison.Ordinal) => BlockType.Plug,
        _ => BlockType.Default,
    };
    private BlockDifficulty difficulty;
    private BlockFlags flags;
    /// <summary>
    /// A Last of 0 means that there is no upper end.
    /// </summary>
    private (int First, int Last) steps = (1, 0);
    private bool isEnd;
    private bool isForMissions;
    private int pieces;
    /// <summary>
    /// Lower than any z on the block, so the first row passes the check for order.
    /// </summary>
    private float lastRow = float.MinValue;

    public Doc Name { get; } = name;

    /// <summary>Reads what stands behind the name, in any order.</summary>
    public void Describe(MapWords words)
    {
        while (words.Peek is { } text)
        {
            Doc word = words.Take("");
            if (text == "pieces") pieces = words.TakeCount("how long? pieces N");
            else if (text == "steps") steps = Steps(words.Take("which steps? steps 1-2, or steps 3-"));
            else if (text == "to")
            {
                targets.Add(words.Take("to which site?"));
                // The second site is optional, so the next word is taken only if it names a site;
                // otherwise the loop reads it.
                if (MapWords.IsName(words.Peek, out Site _)) targets.Add(words.Take(""));
            }
            else if (text == "end") isEnd = true;
            else if (text == "mission") isForMissions = true;
            else if (MapWords.IsName(text, out BlockType kind)) type = kind;
            else if (MapWords.IsName(text, out BlockDifficulty level)) difficulty = level;
            else if (MapWords.IsName(text, out BlockFlags flag)) flags |= flag;
            else throw word.Unknown(text + " says nothing about a block", text, Words);
        }
        // Checked after the loop, as the words come in any order. The block stays in the list with
        // 0 pieces, and its lines are still read.
        if (pieces == 0) throw Name.Fault("how long? pieces N");
    }

    public void Line(MapWords words)
    {
        // Skip compares whole words, so "prop" and "props" do not get in each other's way.
        if (MapWords.IsNumber(words.Peek)) Row(words);
        else if (words.Peek is ['{', ..]) Fields(words.Take(""));
        else if (words.Skip("coins")) Things(words, areCoins: true);
        else if (words.Skip("put")) Things(words, areCoins: false);
        else if (words.Skip("road")) Road(words);
        else if (words.Skip("land")) Land(words);
        else if (words.Skip("props")) dressing = MapDressing.Take(words);
        else if (words.Skip("prop")) Props(words);
        else throw words.At.Unknown(words.Peek + " begins no line of a block", words.Peek!,
            ["coins", "put", "road", "land", "props", "prop"]);
    }

    /// <summary>
    /// "1-2" gives (1, 2) and "3-" gives (3, 0). A lone "3", "0-2", "3-2" and numbers above 255 are
    /// faults.
    /// </summary>
    private static (int First, int Last) Steps(Doc word) =>
        word.AsText().Split('-') is [var first, var last] && byte.TryParse(first, out byte from) && from > 0
            && (last.Length == 0 || byte.TryParse(last, out byte to) && to >= from)
            ? (from, last.Length == 0 ? 0 : byte.Parse(last, CultureInfo.InvariantCulture))
            : throw word.Fault("which steps? steps 1-2, or steps 3-");

    /// <summary>
    /// Line and column go along so that the parsed values keep their place in the map. They wait in
    /// fields until Finish merges them.
    /// </summary>
    private void Fields(Doc text) => fields.AddRange(file.ParseValue(text.AsText(), text.Line, text.Column).Fields);

    /// <summary>The z at which a thing begins, which must be on the block.</summary>
    private float Place(Doc word) => Inside(word, MapWords.Number(word));

    /// <summary>
    /// The block's end itself is already outside. With 0 pieces, after a fault in the block's first
    /// line, each z passes, or that one fault would bring another for every line below.
    /// </summary>
    private float Inside(Doc at, float z) => z >= 0 && z < pieces * PieceLength || pieces == 0 ? z
        : throw at.Fault(string.Create(CultureInfo.InvariantCulture, $"{z} lies beyond the block's {pieces * PieceLength} units"));

    /// <summary>
    /// Wants z exactly on a piece's beginning: two and a half pieces round down to 2, and the fault
    /// names the beginning of piece 2 as the nearest one below.
    /// </summary>
    private int Piece(Doc word, string what)
    {
        float z = Place(word), piece = MathF.Floor(z / PieceLength);
        return piece * PieceLength == z ? (int)piece
            : throw word.Fault(string.Create(CultureInfo.InvariantCulture, $"{what}: {piece * PieceLength}, not {z}"));
    }
}
