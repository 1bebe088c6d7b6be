namespace Game;

/// <summary>The game's start, step by step.</summary>
public sealed partial class Loading : LoadingBase
{
    /// <summary>Seconds of a frame for what is loaded: nothing moves meanwhile but a small sign.</summary>
    private const double LoadBudget = 0.030;

    /// <summary>For development: leads on into a run on the road of that seed, and asks nothing before. 0 draws one.</summary>
    public static uint? RunSeed { get; set; }
    /// <summary>The mission of that run; none for a free one.</summary>
    public static int? RunMission { get; set; }

    private readonly double usualBudget = Assets.LoadBudget;
    private RoutineHandle bundles;

    protected override void OnCreate()
    {
        base.OnCreate();
        ResLoadBase.ReadBundledSceneAhead("init");
    }

    protected override void OnStart()
    {
        Assets.LoadBudget = LoadBudget;
        Run(InOrder(Announce(), OpenDatabase(), OpenInitScene(), LoadTranslations(), WarmUp(),
            LoadSave(), BeginSession(), ShowComic(), OpenMenu())
            // A game that began without one of its steps might never save anything.
            .OrElse(() => MainBase.quit("The game could not be started.")));
    }

    protected override void OnDestroy() => Assets.LoadBudget = usualBudget;

    private IEnumerator<Wait> InOrder(params IEnumerator<Wait>[] steps)
    {
        foreach (IEnumerator<Wait> step in steps)
        {
            while (step.MoveNext()) yield return step.Current;
            if (MainBase.quitting) yield break;
        }
        Tools.Destroy(Node);
    }

    private IEnumerator<Wait> Announce()
    {
        MainBase.RecordMainThread();
        ListenForErrors();
        KeldaSdk.Instance.Build();
        KeldaSdk.Instance.Login(success: null, fail: null);
        KeldaSdk.Instance.DotEvent("Load", "first", 1);
        yield return Wait.NextFrame;
        if (!OpenStartupDebugWindow()) yield break;
        while (DebugWindow.instance != null) yield return Wait.NextFrame;
    }

    private IEnumerator<Wait> OpenInitScene()
    {
        yield return Wait.For(bundles);
        if (MainBase.quitting) yield break;
        RecordLoadStep(LoadStep.LoadBundles);
        if (fastStartup || !useAssetBundles) ResLoadBase.LoadBundledScene("init");
        else
        {
            SceneLoad scene = ResLoadBase.LoadBundledSceneAsync("init");
            while (!scene.IsOver) yield return Wait.NextFrame;
            if (!MainBase.Open(scene, "init")) yield break;
        }

        // Before the first calls of the new objects: nothing of the network may begin when it is switched off.
        FeatureOnOff? features = ResLoadBase.LoadNeededAsset<FeatureOnOff>("RUdeza/Features", ".asset", bundleIndex: 0);
        if (features == null)
        {
            MainBase.quit("The switches of the game are missing.");
            yield break;
        }
        Settings.instance!.featuresAsset = features;
        if (Settings.Networking)
        {
            // A login can give the player a new id, under which his progress is then written: it has to wait for his save.
            NetworkClient.instance!.onHold = true;
            PacketHandler.instance!.startConnecting();
        }
        else PacketHandler.instance.Live()?.Node.RemoveNow();
        RecordLoadStep(LoadStep.LoadInitScene);

        DebugWindow.instance.Live()?.populateInGame();
        yield return Wait.NextFrame;
    }

    private IEnumerator<Wait> LoadTranslations()
    {
        if (ResLoadBase.LoadNeededAsset<TextAsset>("RUdeza/translations", ".txt", bundleIndex: 0).Live() is { } table)
        {
            LocalizationTable texts = LocalizationTable.Create(table.Text);
            int chosen = texts.FindLanguage(SettingsBase.GetSettingDevice(DeviceSettingKey.Lang));
            SettingsBase.instance!.langIndexChanged(chosen > 0 ? chosen : texts.GetSystemLanguage());
        }
        else Log.Error("There are no translations: the game has no texts.");
        RecordLoadStep(LoadStep.LoadTranslations);
        yield break;
    }

    private static IEnumerator<Wait> WarmUp()
    {
        if (fastStartup) yield break;
        InputHandler.instance.Live()?.Warmup();
        ShaderWarmup.All();
    }
}
