using Raylib_cs;

namespace Desktop;

/// <summary>The window that a game runs in, from its opening to the program's end.</summary>
internal static class GameWindow
{
    public static int Run(StartOptions options)
    {
        if (!Display.IsThere)
        {
            Display.Explain("There is no screen to open a window on.");
            return 1;
        }
        using EndSignals signals = new();
        using ProgramFolder? folder = ProgramFolder.Open(global::Game.GameInfo.Name);
        if (folder is null)
        {
            Display.Explain(global::Game.GameInfo.Name + " is already running.");
            return 1;
        }
        bool smooth = new PreferenceStore(folder.Path).Ints.GetValueOrDefault(nameof(Screen.Smoothing), Screen.DefaultSmoothing) > 0;
        Task<ContentSource> content = Task.Run(() => OpenContent(options.Content));
        Open(smooth);
        try
        {
            SoundOutput sound = new();
            GlGraphics graphics = new(samples: smooth ? 4 : 0);
            // The host gives back what it holds on the graphics card, so it has to go before the window.
            using EngineHost host = new(new HostOptions
            {
                Content = content.GetAwaiter().GetResult(), Types = Program.Types, DataFolder = folder.Path, TestClock = false,
                Graphics = graphics, Pictures = new SkiaPictures(), Glyphs = new SkiaGlyphs(),
                Sound = sound, Sounds = sound, Devices = new KeyboardAndMouse(), Log = Console.Out,
            });
            Overlay.On = options.Overlay;
            global::Game.Loading.RunSeed = options.RunSeed;
            global::Game.Loading.RunMission = options.Mission;
            global::Game.Main.RunSite = options.Site;
            Scenes.Load(options.Scene);
            if (Scenes.Roots.Count == 0) return 1;    // the log says what is wrong with it
            if (OperatingSystem.IsWindows()) WindowsMessages.Hear(host.Dispose);
            DrawNothing();
            new GameLoop(host, graphics, options, signals).Run();
            return host.ExitCode;
        }
        finally { Raylib.CloseWindow(); }
    }

    /// <summary>Library and driver learn of the window's new size with a picture. The first would lie small in its corner.</summary>
    private static void DrawNothing()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Raylib.EndDrawing();
    }

    /// <summary>Reads the content while the window opens, which takes long; the host would do it only afterwards.</summary>
    private static ContentSource OpenContent(string? folder)
    {
        ContentSource content = ProgramContent.Open(folder);
        ClassNames.Learn(Program.Types);
        return content;
    }

    /// <summary>Opens the window in the middle of the screen, as high as nine tenths of it.</summary>
    private static void Open(bool smooth)
    {
        // Without AlwaysRun the library stops the whole thread while the window is minimised.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | ConfigFlags.HiddenWindow
            | (smooth ? ConfigFlags.Msaa4xHint : 0));
        // The first picture still has this size, whatever is set below. It is the empty one, and the smaller it is the less it shows.
        Display.OpenWindow(90, 160, global::Game.GameInfo.Name);
        if (!Raylib.IsWindowReady()) throw new InvalidOperationException("No window can be opened on this machine.");
        Raylib.SetExitKey(KeyboardKey.Null);

        int monitor = Raylib.GetCurrentMonitor();
        int across = Raylib.GetMonitorWidth(monitor), down = Raylib.GetMonitorHeight(monitor);
        // Exactly the picture's form, or a thin line of the background shows beside it.
        int part = Math.Min(down * 9 / 10, across * 16 / 9) / 16, width = part * 9, height = part * 16;
        Vector2 corner = Raylib.GetMonitorPosition(monitor);
        Raylib.SetWindowSize(width, height);
        Raylib.SetWindowPosition((int)corner.X + (across - width) / 2, (int)corner.Y + (down - height) / 2);
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
    }
}
