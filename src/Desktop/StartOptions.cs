using Game;

namespace Desktop;

/// <summary>What the program was started with.</summary>
internal sealed record StartOptions
{
    /// <summary>The folder to read in place of the program's packed content.</summary>
    public string? Content { get; private init; }
    public string Scene { get; private init; } = "builtin/Start.scene";
    public bool Overlay { get; private init; }
    /// <summary>Begins with a run on the road of that seed; 0 draws one.</summary>
    public uint? RunSeed { get; private init; }
    /// <summary>Begins with that mission, counted from 0.</summary>
    public int? Mission { get; private init; }
    /// <summary>Where this run begins, whether the player has been there or not.</summary>
    public Site? Site { get; private init; }

    /// <summary>Where to save a picture of the window before the program ends by itself.</summary>
    public string? Screenshot { get; private init; }
    /// <summary>From the start of the program or, when it begins with a run, of that.</summary>
    public float ScreenshotSeconds { get; private init; }
    /// <summary>A file with the colours that this picture must show.</summary>
    public string? Expected { get; private init; }

    public const string Usage = """
        Fenwold [--content FOLDER] [--scene PATH] [--run [SEED]] [--mission NUMBER] [--site NAME] [--overlay]
                [--screenshot FILE SECONDS [--expect COLOURS]]
        Fenwold check FOLDER [--all]
        Fenwold pack FOLDER INTO
        Fenwold previews FOLDER
        Fenwold sheet FOLDER PICTURE [--run] [--turn=YAW,PITCH] [--language=NAME] [--block=NAME] PATTERN…
        """;

    /// <summary>Null when the arguments make no sense.</summary>
    public static StartOptions? Parse(ReadOnlySpan<string> args)
    {
        StartOptions options = new();
        while (args.Length > 0)
        {
            switch (args)
            {
                case ["--content", var folder, ..]: options = options with { Content = folder }; args = args[2..]; break;
                case ["--scene", var path, ..]: options = options with { Scene = path }; args = args[2..]; break;
                case ["--run", var text, ..] when uint.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out uint seed):
                    options = options with { RunSeed = seed };
                    args = args[2..];
                    break;
                case ["--run", ..]: options = options with { RunSeed = 0 }; args = args[1..]; break;
                case ["--mission", var text, ..] when int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int mission):
                    options = options with { Mission = mission, RunSeed = options.RunSeed ?? 0 };
                    args = args[2..];
                    break;
                case ["--site", var text, ..] when Enum.TryParse(text, out Site site):
                    options = options with { Site = site, RunSeed = options.RunSeed ?? 0 };
                    args = args[2..];
                    break;
                case ["--overlay", ..]: options = options with { Overlay = true }; args = args[1..]; break;
                case ["--screenshot", var file, var text, ..]
                    when float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float seconds):
                    options = options with { Screenshot = file, ScreenshotSeconds = seconds };
                    args = args[3..];
                    break;
                case ["--expect", var file, ..]: options = options with { Expected = file }; args = args[2..]; break;
                default: return null;
            }
        }
        return options.Expected is null || options.Screenshot is not null ? options : null;
    }
}
