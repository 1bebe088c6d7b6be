namespace Engine;

/// <summary>
/// One run of a program: makes the systems behind the static services and leads them through the frames.
/// A second host in one process starts like a new process.
/// </summary>
public sealed partial class EngineHost : IDisposable
{
    private static EngineHost? current;

    private readonly HostOptions options;
    private readonly LogSink log;
    private readonly PreferenceStore preferences;
    private readonly ContentStore content;
    private readonly World world;
    private readonly RoutineTurns routines;
    private readonly Motion motion;
    private readonly ParticleTurns particles;
    private readonly GuiTurns gui;
    private readonly DrawnFrame drawn;
    private readonly InputTurns input;
    private readonly SoundMixer sound;
    private readonly string dataFolder;
    private bool disposed;

    public EngineHost(HostOptions options)
    {
        this.options = options;
        MainThread.Adopt();
        current?.Dispose();    // left behind by a test that failed
        Faults.Take();
        EngineObject.ResetIds();
        App.Quitting = false;
        App.ExitCode = null;
        App.Platform = options.Platform;
        App.Browser = options.Browser;
        App.DataFolder = dataFolder = options.DataFolder is { } folder
            ? Path.GetFullPath(folder) : Directory.CreateTempSubdirectory("engine-").FullName;
        Work.OnTheSpot = options.TestClock;
        Log.Sink = log = new LogSink(options.Log);
        Time.Clock = new Clock(options.TestClock ? options.Date : null);
        PreferenceStore.Current = preferences = new PreferenceStore(dataFolder);
        Rng.Shared = new Rng(options.Seed ?? (options.TestClock ? 1 : Random.Shared.Next()));
        Screen.Reset();
        Overlay.On = false;
        World.Current = world = new World();
        ColliderList.Current = new ColliderList();
        RoutineTurns.Current = routines = new RoutineTurns(world);
        Routines.Shared = new Routines();
        Motion.Current = motion = new Motion(world);
        ParticleTurns.Current = particles = new ParticleTurns();
        VirtualCameras.Current = new VirtualCameras();
        DrawnFrame.Current = drawn = new DrawnFrame(options.Graphics, options.Pictures);
        InterfaceTurns ui = InterfaceTurns.Current = new InterfaceTurns(options.Glyphs);
        GuiTurns.Current = gui = new GuiTurns();
        drawn.InWorld.Add(new InterfaceInWorld(ui));
        drawn.InWorld.Add(new OverlayLayer());
        drawn.Above.Add(ui);
        drawn.Above.Add(gui);
        InputTurns.Current = input = new InputTurns(options.Devices);
        SoundMixer.Current = sound = new SoundMixer();
        ContentStore.Current = content = new ContentStore(options.Content, options.Types, options.TestClock, options.Kept);
        Scenes.Source = content;
        Layers.Set(LayerFile.Read(content));
        DrawingContent.Register();
        ShapeContent.Register();
        MotionContent.Register();
        AudioContent.Register(options.Sounds);
        InterfaceContent.Register();
        if (options.TestClock) StaticState.Reset(options.Types);
        sound.IsHeard = options.Sound?.Start(sound) ?? false;
        current = this;
    }

    /// <summary>What callbacks have thrown since the last look.</summary>
    public IReadOnlyList<Exception> Errors => Faults.Take();

    /// <summary>Somebody has asked for the end: after the frame under way the host is to be disposed of.</summary>
    public bool QuitRequested => App.ExitCode is not null;
    public int ExitCode => App.ExitCode ?? 0;

    /// <summary>Ends the run: the quit calls, then the removal of every node.</summary>
    public void Dispose()
    {
        if (disposed) return;
        disposed = true;
        current = null;
        App.Quit();
        App.Quitting = true;
        world.CallAll(static component => component.CallQuit(), "OnQuit", inactive: true);
        world.Clear(persistentToo: true);
        routines.End(static _ => true);
        preferences.Save();
        options.Sound?.Stop();
        content.Close();
        log.Deliver();
        if (options.DataFolder is null) DeleteDataFolder();
        log.Release();
    }

    private void DeleteDataFolder()
    {
        // A thread of the program may still write there; what it leaves lies in the system's folder for such things.
        try { Directory.Delete(dataFolder, recursive: true); }
        catch (IOException e) { Log.Warn(dataFolder + " stays: " + e.Message); }
    }
}
