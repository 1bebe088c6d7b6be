using System.Reflection;

namespace Engine;

/// <summary>What a host runs on. Everything left out is done without: tests need neither window nor sound card.</summary>
public sealed record HostOptions
{
    public required ContentSource Content { get; init; }
    /// <summary>For tests: what hosts before this one have read of the same content.</summary>
    internal KeptFiles? Kept { get; init; }
    /// <summary>Where component and asset classes live.</summary>
    public Assembly[] Types { get; init; } = [];
    /// <summary>Where the program stores things, see <see cref="ProgramFolder"/>. Null: a fresh one, deleted at the end.</summary>
    public string? DataFolder { get; init; }
    public AppPlatform Platform { get; init; }
    /// <summary>Takes the web addresses that the program opens; null for the system's browser.</summary>
    public Action<string>? Browser { get; init; }
    public IGraphics? Graphics { get; init; }
    public IPictureDecoder? Pictures { get; init; }
    /// <summary>Null: every glyph half as wide as high, Chinese ones square.</summary>
    public IGlyphs? Glyphs { get; init; }
    public ISoundOutput? Sound { get; init; }
    public ISoundDecoder? Sounds { get; init; }
    /// <summary>Null: what a test sets in the input state.</summary>
    public IInputDevice? Devices { get; init; }
    /// <summary>For tests: time is what they say, work of other threads is done on the spot, static fields begin anew.</summary>
    public bool TestClock { get; init; } = true;
    /// <summary>Where the date of the test clock begins, and how far the player lives from UTC.</summary>
    public DateTimeOffset Date { get; init; } = new(2030, 5, 15, 18, 0, 0, TimeSpan.FromHours(5));
    /// <summary>Where the chance begins. Null: always at the same place with a test clock, else anywhere.</summary>
    public int? Seed { get; init; }
    /// <summary>Where log lines go; null for nowhere.</summary>
    public TextWriter? Log { get; init; }
}
