using Raylib_cs;

namespace Desktop;

/// <summary>The window and the loop that leads the host through its frames.</summary>
internal static class GameWindow
{
    public static int Run(string[] args)
    {
        using ProgramFolder? folder = ProgramFolder.Open(global::Game.GameInfo.Name);
        if (folder is null)
        {
            Console.Error.WriteLine(global::Game.GameInfo.Name + " is already running.");
            return 1;
        }
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.Msaa4xHint);
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.InitWindow(540, 960, global::Game.GameInfo.Name);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetTargetFPS(60);

        using EngineHost host = new(new HostOptions
        {
            Content = ProgramContent.Open(args), Types = Program.Types, DataFolder = folder.Path, TestClock = false,
            Graphics = new GlGraphics(samples: 4), Pictures = new SkiaPictures(), Glyphs = new SkiaGlyphs(), Log = Console.Out,
        });
        while (!Raylib.WindowShouldClose() && !host.QuitRequested)
        {
            Raylib.BeginDrawing();
            host.Frame(Raylib.GetFrameTime());
            Raylib.EndDrawing();
        }
        Raylib.CloseWindow();
        return host.ExitCode;
    }
}
