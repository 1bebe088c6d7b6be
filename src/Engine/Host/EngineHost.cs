namespace Engine;

/// <summary>
/// One run of a program: makes the systems behind the static services and leads them through the frames.
/// A second host in one process starts like a new process.
/// </summary>
public sealed partial class EngineHost : IDisposable
{
    private readonly HostOptions options;
    private readonly LogSink log;
    private readonly ContentStore content;
    private readonly World world;
    private readonly RoutineTurns routines;
    private readonly Motion motion;
    private readonly ParticleTurns particles;
    private readonly InterfaceTurns ui;
    private readonly GuiTurns gui;
    private readonly Picture picture;
    private readonly InputTurns input;
    private readonly SoundMixer sound;
    private readonly bool hasSoundCard;
    private bool disposed;

    public EngineHost(HostOptions options)
    {
        this.options = options;
        MainThread.Adopt();
        Faults.Take();
        EngineObject.ResetIds();
        App.Quitting = false;
        App.ExitCode = null;
        Log.Sink = log = new LogSink(options.Log);
        Time.Clock = new Clock(options.TestClock);
        Rng.Shared = new Rng(options.Seed);
        Screen.Reset();
        Layers.Set(ReadLayers(options.Content));
        World.Current = world = new World();
        RoutineTurns.Current = routines = new RoutineTurns(world);
        Routines.Shared = new Routines();
        Motion.Current = motion = new Motion();
        ParticleTurns.Current = particles = new ParticleTurns();
        Picture.Current = picture = new Picture(options.Graphics, options.Pictures);
        InterfaceTurns.Current = ui = new InterfaceTurns(options.Glyphs);
        GuiTurns.Current = gui = new GuiTurns();
        picture.Above.Add(ui);
        picture.Above.Add(gui);
        InputTurns.Current = input = new InputTurns(options.Devices);
        SoundMixer.Current = sound = new SoundMixer();
        ContentStore.Current = content = new ContentStore(options.Content);
        DrawingContent.Register();
        ShapeContent.Register();
        MotionContent.Register();
        AudioContent.Register();
        InterfaceContent.Register();
        hasSoundCard = options.Sound?.Start(sound) ?? false;
    }

    /// <summary>What callbacks have thrown since the last look.</summary>
    public IReadOnlyList<Exception> Errors => Faults.Take();

    public bool QuitRequested => App.Quitting;
    public int ExitCode => App.ExitCode ?? 0;

    /// <summary>Ends the run: the quit calls, then the removal of every node.</summary>
    public void Dispose()
    {
        if (disposed) return;
        disposed = true;
        App.Quit();
        world.CallAll(static component => component.CallQuit(), "OnQuit");
        world.Clear(persistentToo: true);
        Routines.Shared.KillAll();
        options.Sound?.Stop();
        log.Deliver();
    }

    private static Dictionary<string, int> ReadLayers(ContentSource content)
    {
        Dictionary<string, int> table = [];
        if (content.Read("builtin/layers") is not { } bytes) return table;
        foreach ((string name, Doc number) in Doc.Parse("builtin/layers", bytes).Fields) table[name] = number.AsInt();
        return table;
    }
}
