using System.Diagnostics;
using Desktop;
using Raylib_cs;
using WindowBench;

// The engine's picture of a street against a bare loop that draws the same meshes with the same shader.
const int Rounds = 12, FramesPerRound = 40;

Raylib.SetConfigFlags(ConfigFlags.Msaa4xHint);
Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
Raylib.InitWindow(720, 1280, "Fenwold");
EngineHost host = new(new HostOptions
{
    Content = new FolderSource("content"), TestClock = false, Log = Console.Out,
    Graphics = new GlGraphics(samples: 4), Pictures = new SkiaPictures(),
});
Scene scene = new();
Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
    $"{scene.Street.Triangles} triangles in {scene.Street.Renderers.Count} drawings, 720 x 1280, 4 x smoothing"));
host.Frame(1 / 60f);
BareLoop bare = new(GlLoader.Load(), Street.Material.Shader, scene.Camera, scene.Street.Renderers);

List<double> engine = [], loop = [];
for (int round = 0; round < Rounds; round++)
{
    Measure(engine, () => host.Frame(1 / 60f));
    Measure(loop, bare.Draw);
}
if (args.Length > 0)
{
    Raylib.BeginDrawing();
    host.Frame(1 / 60f);
    Raylib_cs.Image picture = Raylib.LoadImageFromScreen();
    Raylib.ExportImage(picture, args[0]);
    Raylib.EndDrawing();
}
host.Dispose();
Raylib.CloseWindow();
double ours = Middle(engine), theirs = Middle(loop);
Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"engine    {ours:0.00} ms ({1000 / ours:0} frames a second)"));
Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"bare loop {theirs:0.00} ms"));
Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"engine / bare loop {ours / theirs:0.00} (at most 1.30)"));
return ours <= 1000 / 60.0 && ours <= theirs * 1.3 ? 0 : 1;

static void Measure(List<double> times, Action draw)
{
    for (int i = 0; i < FramesPerRound; i++)
    {
        long start = Stopwatch.GetTimestamp();
        Raylib.BeginDrawing();
        draw();
        Raylib.EndDrawing();
        // The first frames still wait for the other loop's work.
        if (i >= 5) times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }
}

static double Middle(List<double> times)
{
    times.Sort();
    return times[times.Count / 2];
}
