/*
 * Checks how JSON text becomes DataAsset objects, by two routes. Load goes through ContentStore to
 * the texts in Files, where an asset may name its type, refer to other assets or vary one with
 * "from". Json.Overwrite instead writes a text onto an object that already exists, with tighter
 * rules. The nested classes supply the field kinds and defaults that the expected values are built
 * from. A TestHost has to be open before ContentStore.Current or Json is used, so each test starts
 * with one.
 */
namespace Engine.Tests.Content;

public sealed class DataAssetTests
{
    public enum Kind { None, Coin, Star, Bell }

    /// <summary>
    /// Powers of two, so values combine: "Red, Big" reads as 1 + 4 = 5, and the list ["Blue",
    /// "Big"] as 2 + 4 = 6.
    /// </summary>
    [Flags]
    public enum Marks { Red = 1, Blue = 2, Big = 4 }

    /// <summary>
    /// Being abstract, it cannot be created from the type of the field alone; an entry of Skills
    /// has to say which subclass it is.
    /// </summary>
    public abstract class Skill : DataAsset
    {
        public bool Enabled = true;
    }

    public sealed class Magnet : Skill
    {
        public float Radius = 3;
    }

    public sealed class Shop : DataAsset
    {
        public byte Small;
        public long Large;
        public double Exact;
        public int? Maybe;
        public Kind Best;
        public Marks Marks;
        public Quaternion Turn = Quaternion.Identity;
        public Color Color = Color.Black;
        public Skill[] Skills = null!;
        public List<Price> Prices = null!;
        /// <summary>
        /// Keyed by name in the file and stored by position: with First = 1 a kind sits at its
        /// value minus one, so Coin is at 0, Star at 1 and Bell at 2.
        /// </summary>
        [IndexedBy(typeof(Kind), First = 1)] public Price[] ByKind = [];
        public Shop? Other;
        public string Title = null!;
        public string? Hint;
        public Price Main = null!;
        public Span Reach;
        public Shop? Next;
        [NotStored] public string Loaded = "";

        /// <summary>
        /// Needs Title and Skills to be filled already, since Skills starts as null. Loaded
        /// therefore shows which values were in place when loading ended.
        /// </summary>
        protected override void OnLoaded() => Loaded = Title + Skills.Length;
    }

    public sealed class Price
    {
        /// <summary>
        /// Also set from the key in ByKind: the entry under "Bell" gets Kind.Bell without naming
        /// it, while a slot that the file leaves out stays at None.
        /// </summary>
        public Kind Kind;
        public int Coins = 5;
        public string Word = null!;
        public Price? Reduced;
    }

    public struct Span
    {
        public float From, To;
        public int[] Steps;
    }

    /// <summary>
    /// Shop and Other refer to each other in a circle, and Sale varies Shop. The expected values in
    /// the first two tests are worked out from these texts, so change both together.
    /// </summary>
    private static readonly MemorySource Files = new()
    {
        ["resources/Shop.asset"] = """
            {
              "type": "Shop", "Small": 255, "Large": -9000000000, "Exact": 0.1, "Maybe": 4, "Best": "Star", "Marks": "Red, Big",
              "Turn": [0, 90, 0], "Color": "#FF000080", "Title": "Grüße",
              "Skills": [{ "type": "Magnet", "Radius": 8 }, { "type": "Magnet", "Enabled": false }],
              "Prices": [{ "Coins": 1, "Reduced": {} }, { "Word": "x" }], "ByKind": { "Bell": { "Coins": 9 }, "Coin": { "Word": "c" } },
              "Other": "Other.asset", "Reach": { "From": -1, "To": 2 },
            }
            """,
        ["resources/Other.asset"] = """{ "type": "Shop", "Other": "Shop.asset", "Best": 3 }""",
        ["resources/Sale.asset"] = """{ "from": "Shop.asset", "Best": null, "ByKind": { "Coin": { "Coins": 2 } }, "Skills": [] }""",
    };

    private static Shop Load(string name) => (Shop)ContentStore.Current.Load("resources/" + name, typeof(Shop))!;

    [Fact]
    public void All_kinds_of_fields_are_read_and_what_is_never_null_is_filled_up()
    {
        using TestHost host = new(Files, typeof(DataAssetTests).Assembly);
        Shop shop = Load("Shop.asset");

        // 255 is the largest byte and -9000000000 does not fit an int, so a reader that goes
        // through a narrower type is caught here.
        Assert.Equal(((byte)255, -9000000000L, 0.1, 4), (shop.Small, shop.Large, shop.Exact, shop.Maybe));
        Assert.Equal((Kind.Star, Marks.Red | Marks.Big, new Color32(255, 0, 0, 128)), (shop.Best, shop.Marks, (Color32)shop.Color));
        // The three numbers are degrees about the axes: 90 about Y turns Z onto X. The distance
        // leaves room for rounding in the sine and cosine.
        Assert.True(Vector3.Distance(Vector3.UnitX, Vector3.Transform(Vector3.UnitZ, shop.Turn)) < 1e-5f);
        Assert.Equal([(true, 8f), (false, 3f)], shop.Skills.Cast<Magnet>().Select(skill => (skill.Enabled, skill.Radius)));
        // An empty object still creates a Reduced, and fields left out keep their initial values,
        // so the second price has 5 coins.
        Assert.Equal([(1, "", true), (5, "x", false)], shop.Prices.Select(price => (price.Coins, price.Word, price.Reduced is not null)));
        Assert.Equal([(Kind.Coin, 5, "c"), (Kind.None, 5, ""), (Kind.Bell, 9, "")],
            shop.ByKind.Select(price => (price.Kind, price.Coins, price.Word)));
        // Steps, in a struct without initial values, becomes an empty array and Main a new Price.
        // Hint is declared nullable and so stays null.
        Assert.Equal((2f, 0, (string?)null, 5), (shop.Reach.To, shop.Reach.Steps.Length, shop.Hint, shop.Main.Coins));
        Assert.Equal("Grüße2", shop.Loaded);
        Assert.Equal(("Shop", Kind.Bell), (shop.Name, shop.Other!.Best));
        // The circle closes on the object that is being loaded, not on a second copy of it.
        Assert.Same(shop, shop.Other.Other);
    }

    [Fact]
    public void A_variation_merges_objects_replaces_lists_and_takes_away_with_null()
    {
        using TestHost host = new(Files, typeof(DataAssetTests).Assembly);
        Shop sale = Load("Sale.asset");
        // Null sets Best back to None, and the empty list replaces both skills. Loaded joins the
        // title taken over from Shop with the new count, so OnLoaded saw the merged values.
        Assert.Equal((Kind.None, 0, "Grüße0"), (sale.Best, sale.Skills.Length, sale.Loaded));
        // Objects merge key by key: Coin takes 2 coins from Sale but keeps the word "c" from Shop,
        // and Bell comes over whole with its 9.
        Assert.Equal([(2, "c"), (5, ""), (9, "")], sale.ByKind.Select(price => (price.Coins, price.Word)));
        Assert.Same(Load("Shop.asset").Other, sale.Other);
    }

    [Fact]
    public void A_text_from_outside_writes_over_fields_and_makes_no_types_of_its_own()
    {
        using TestHost host = new(Files, typeof(DataAssetTests).Assembly);
        // The starting values tell apart what is kept, replaced and cleared: Small and Main.Word
        // have to survive, while Title, Hint and Prices must not.
        Shop shop = new() { Title = "old", Hint = "h", Small = 3, Prices = [new Price()], Main = new Price { Word = "kept" } };
        Json.Overwrite(shop, """
            { "Title": "new", "Unknown": { "a": [1] }, "Best": "Coin", "Marks": ["Blue", "Big"], "Small": null,
              "Hint": null, "Prices": [], "Main": { "Coins": 8 }, "Enabled": false,
              "Other": "Other.asset", "Next": { "type": "Magnet", "Title": "inner" } }
            """);
        // Null leaves a byte as it was, so Small stays 3, whereas the nullable Hint is cleared
        // below. Names that Shop does not have, such as Unknown and Enabled, are passed over.
        Assert.Equal(("new", 3, Kind.Coin, Marks.Blue | Marks.Big), (shop.Title, shop.Small, shop.Best, shop.Marks));
        Assert.Equal((0, 8, "kept", null), (shop.Prices.Count, shop.Main.Coins, shop.Main.Word, shop.Hint));
        Assert.Same(Load("Other.asset"), shop.Other);
        // The field decides what is created: Next becomes a Shop although the text says "Magnet".
        Assert.Equal("inner", shop.Next!.Title);
    }

    /// <summary>
    /// The cases cover broken syntax, a root that is no object, numbers beyond their type (256 for
    /// a byte, 1e39 for a float), wrong kinds of value, an abstract Skill that "type" may not
    /// choose here, and half a surrogate pair. Assert.Throws wants exactly DocException, so an
    /// overflow or cast exception that slips through fails the test.
    /// </summary>
    [Theory]
    [InlineData("{")]
    [InlineData("")]
    [InlineData("[]")]
    [InlineData("""{ "Small": 256 }""")]
    [InlineData("""{ "Small": 1.5 }""")]
    [InlineData("""{ "Exact": 1e999 }""")]
    [InlineData("""{ "Turn": [1e39, 0, 0] }""")]
    [InlineData("""{ "Title": 1 }""")]
    [InlineData("""{ "Best": "Nothing" }""")]
    [InlineData("""{ "ByKind": { "2000000000": {} } }""")]
    [InlineData("""{ "Skills": [{ "type": "Magnet" }] }""")]
    [InlineData("""{ "Title": "\ud800" }""")]
    public void A_malformed_text_from_outside_throws(string text)
    {
        using TestHost host = new(Files, typeof(DataAssetTests).Assembly);
        Assert.Throws<DocException>(() => Json.Overwrite(new Shop(), text));
    }

    [Fact]
    public void A_text_from_outside_is_limited_in_depth_and_size()
    {
        using TestHost host = new();
        // Gives depth + 1 objects inside one another, as the innermost {} counts too: Nested(31)
        // is 32 deep and passes, Nested(32) is 33 deep and is refused.
        static string Nested(int depth) =>
            string.Concat(Enumerable.Repeat("{ \"Next\": ", depth)) + "{}" + new string('}', depth);
        Json.Overwrite(new Shop(), Nested(31));
        Assert.Throws<DocException>(() => Json.Overwrite(new Shop(), Nested(32)));
        // The title alone has 8388608 characters, and the text around it adds 15 more.
        Assert.Throws<DocException>(() => Json.Overwrite(new Shop(), "{ \"Title\": \"" + new string('x', 8 * 1024 * 1024) + "\" }"));
    }
}
