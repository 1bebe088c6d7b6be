using System.Diagnostics;
using System.Text.Encodings.Web;
using System.Text.Json;
using Game;

namespace Desktop;

/// <summary>
/// "previews content" writes the lists of the model preview: every template that shows a model, with its size, what it costs, and
/// when it was last changed.
/// </summary>
internal static class PreviewLists
{
    private const string Templates = "resources/Prefabs/", Target = "resources/RUdeza/Parts/PreviewLists.json";
    private const float Gap = 5;

    private static readonly JsonSerializerOptions Style = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static int Run(string content)
    {
        using EngineHost host = new(new HostOptions { Content = new FolderSource(content), Types = Program.Types, TestClock = true, Log = Console.Error });
        Dictionary<string, string> dates = ReadDates(content);
        List<string> lists = [];
        foreach (IGrouping<string, string> list in ContentStore.Current.Source.List(Templates)
            .Where(IsShown).Order(StringComparer.Ordinal).GroupBy(ListOf))
        {
            float x = 0;
            List<string> rows = [];
            foreach (string path in list)
                if (Describe(path, dates.GetValueOrDefault(path, ""), rows.Count == 0, ref x) is { } row) rows.Add(row);
            if (rows.Count > 0) lists.Add($"  {{ \"Name\": \"{list.Key}\", \"ListTemplates\": [\n    {string.Join(",\n    ", rows)} ] }}");
        }
        File.WriteAllText(Path.Combine(content, Target), $"// Written by \"previews content\".\n{{ \"ListInfos\": [\n{string.Join(",\n", lists)} ] }}\n");
        Console.WriteLine($"{lists.Count} lists in {Target}");
        return 0;
    }

    /// <summary>
    /// What lies in no folder, and the place where missions repair things, need the whole game around them. What the preview itself is
    /// made of stands there already.
    /// </summary>
    private static bool IsShown(string path) => path.EndsWith(".prefab", StringComparison.Ordinal)
        && path.IndexOf('/', Templates.Length) > 0 && path != Templates + "Menu/MissionArea.prefab"
        && !path.StartsWith(Templates + "Preview/", StringComparison.Ordinal);

    /// <summary>The folder; those of lane objects are large enough for lists of their own.</summary>
    private static string ListOf(string path) => path[Templates.Length..].Split('/') is ["LaneObjects", var kind, ..] ? kind
        : path[Templates.Length..path.IndexOf('/', Templates.Length)];

    /// <summary>A template's entry; none for what has no model: screens, effects and parts that code fills.</summary>
    private static string? Describe(string path, string date, bool isFirst, ref float x)
    {
        if (ContentStore.Current.Load(path, typeof(Node)) is not Node template || template.Get<UiRect>() != null) return null;
        Node model = template.Copy();
        (Bounds box, int triangles) = ModelSize.Of(model);
        List<MeshFilter> meshes = [];
        model.GetAllBelow(meshes);
        int corners = meshes.Sum(static filter => filter.Mesh == null ? 0 : filter.Mesh.Positions.Length);
        model.RemoveNow();
        if (triangles == 0) return null;

        float left = MathF.Min(box.Min.X, 0), right = MathF.Max(box.Max.X, 0);
        if (!isFirst) x -= left;
        string list = ListOf(path), name = path[(path.IndexOf(list, StringComparison.Ordinal) + list.Length + 1)..^".prefab".Length];
        string row = JsonSerializer.Serialize(new
        {
            Path = path["resources/".Length..^".prefab".Length],
            Name = name,
            ModifiedDate = date,
            Position = new[] { Round(x), 0, 0 },
            BoundsLeft = Round(left),
            BoundsRight = Round(right),
            CountTris = triangles,
            CountVerts = corners,
        }, Style);
        x += right + Gap;
        return row;
    }

    private static float Round(float value) => MathF.Round(value, 2);

    /// <summary>A fresh copy of the project gives all files one date, so the history has to tell.</summary>
    private static Dictionary<string, string> ReadDates(string content)
    {
        string program = App.FindProgram("git") ?? throw new FileNotFoundException("The templates' dates come from git, which is missing.");
        string[] arguments = ["log", "--relative", "--name-only", "--format=@%cd", "--date=format:%Y-%m-%d %H:%M", "--", Templates];
        ProcessStartInfo git = new(program, arguments)
        {
            WorkingDirectory = content, RedirectStandardOutput = true,
        };
        using Process process = Process.Start(git)!;
        Dictionary<string, string> dates = [];
        string date = "";
        while (process.StandardOutput.ReadLine() is { } line)
            if (line.StartsWith('@')) date = line[1..];
            else if (line.Length > 0) dates.TryAdd(line, date);
        process.WaitForExit();
        return dates;
    }
}
