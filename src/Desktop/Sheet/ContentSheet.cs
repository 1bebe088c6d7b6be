/*
 * Renders the content files that match the given patterns, one cell at a time, and saves them
 * together as one picture. Run opens a hidden window, loads the texts, turns the matching paths
 * into cells, lets SheetPage lay them out, draws each cell and writes the file. The cells share
 * one engine host, so Draw builds each below a root of its own and removes it before the next
 * begins. Run returns 2 for unusable arguments, 1 when nothing matches and 0 after saving.
 */
using System.IO.Enumeration;
using System.Runtime.InteropServices;
using Game;
using Raylib_cs;
using SkiaSharp;

namespace Desktop;

/// <summary>
/// "sheet content picture.png PATTERN…" shows all content that matches in one picture: templates from the front left, clips as
/// a strip of moments, pictures, panels, effects and blocks. "--run" before the patterns puts everything on one street and
/// shows it as the run's camera does; "--turn=YAW,PITCH" looks at templates from elsewhere, "--language=Russian" changes the
/// panels' texts, "--block=STREET_01*" picks blocks by their names.
/// </summary>
internal static class ContentSheet
{
    private const string RunOption = "--run", TurnOption = "--turn=", LanguageOption = "--language=", BlockOption = "--block=";

    public static int Run(string content, string file, string[] arguments)
    {
        string[] patterns = [.. arguments.Where(static text => !text.StartsWith("--", StringComparison.Ordinal))];
        if (patterns.Length == 0 || !Directory.Exists(content))
        {
            Console.Error.WriteLine(StartOptions.Usage);
            return 2;
        }
        // The flag has to be set before the window opens. The host is declared inside the try, so
        // it is disposed before the window closes.
        Raylib.SetConfigFlags(ConfigFlags.HiddenWindow);
        Display.OpenWindow(64, 64, "Sheet");
        try
        {
            GlGraphics graphics = new(samples: 4);
            using EngineHost host = new(new HostOptions
            {
                Content = new FolderSource(content), Types = Program.Types, TestClock = true,
                Graphics = graphics, Pictures = new SkiaPictures(), Glyphs = new SkiaGlyphs(), Log = Console.Error,
            });
            // Comes before the cells are built, because Place refreshes the localized texts while
            // it copies a template.
            LoadTexts(Value(arguments, LanguageOption) ?? "English");
            string[] paths = [.. ContentStore.Current.Source.List("").Where(path => patterns.Any(pattern => Matches(pattern, path)))
                .Order(StringComparer.Ordinal)];
            // With --run, neither --turn nor --block is read.
            IReadOnlyList<SheetCell> cells = arguments.Contains(RunOption)
                ? TrialStreet.Cells(paths) : new SheetCells(paths, Angles(arguments), Value(arguments, BlockOption) ?? "*").All;
            if (cells.Count == 0)
            {
                Console.Error.WriteLine("Nothing matches.");
                return 1;
            }
            SheetPage page = new(cells);
            foreach (SheetCell cell in cells) page.Add(Draw(host, graphics, cell));
            page.Save(file);
            return 0;
        }
        finally { Raylib.CloseWindow(); }
    }

    /// <summary>A pattern may leave out the folders at the beginning.</summary>
    private static bool Matches(string pattern, string path) =>
        FileSystemName.MatchesSimpleExpression(pattern, path) || FileSystemName.MatchesSimpleExpression("*/" + pattern, path);

    /// <summary>
    /// Yaw, then pitch: "--turn=90" gives 90 and 18, as a missing pitch keeps its default.
    /// </summary>
    private static Vector2 Angles(string[] arguments)
    {
        if (Value(arguments, TurnOption) is not { } text) return new Vector2(35, 18);
        float[] angles = [.. text.Split(',').Select(static part => float.Parse(part, CultureInfo.InvariantCulture))];
        return new Vector2(angles[0], angles.Length > 1 ? angles[1] : 18);
    }

    private static string? Value(string[] arguments, string option) =>
        Array.Find(arguments, text => text.StartsWith(option, StringComparison.Ordinal))?[option.Length..];

    private static void LoadTexts(string language)
    {
        if (ContentStore.Current.LoadReferenced("RUdeza/translations.txt", typeof(TextAsset)) is not TextAsset texts) return;
        LocalizationTable table = LocalizationTable.Create(texts.Text);
        table.LoadLanguage(table.FindLanguage(language));
    }

    private static SKImage Draw(EngineHost host, GlGraphics graphics, SheetCell cell)
    {
        Screen.SetSize(cell.Width, cell.Height);
        Node root = new("Sheet");
        cell.Build(root);
        host.Frame(0);
        // Steps of a thirtieth go on until Seconds is reached or passed: 0.12 takes four of them,
        // about 0.133 seconds in all. With Seconds at 0 none run.
        for (float time = 0; time < cell.Seconds; time += 1 / 30f) host.Frame(1 / 30f);
        cell.Finish();
        // Finish may move the camera or scale the content, so one more frame of no duration draws
        // the change.
        host.Frame(0);
        root.RemoveNow();
        using SKBitmap picture = new(cell.Width, cell.Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        graphics.ReadPicture(MemoryMarshal.Cast<byte, Color32>(picture.GetPixelSpan()));
        return SKImage.FromBitmap(picture);
    }
}
