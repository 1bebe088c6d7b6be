using Game;
using Varnel.Base;

namespace Bench;

/// <summary>Compares what one sees with the last frames: the camera, the runner and his limbs, whom he chases, the panels, and what is near them.</summary>
internal sealed class Picture
{
    private const float MostUnits = 0.5f, MostDegrees = 6, MostTurn = 20;
    /// <summary>Seconds in which the same leap is not told again.</summary>
    private const float Silence = 1;

    private static readonly string[] Limbs = ["Hand_L", "Hand_R", "Foot_L", "Foot_R"];

    private readonly int seed;
    private readonly List<Leap> found;
    private readonly Panels panels;
    private readonly Things things;
    private readonly Dictionary<string, float> told = [];
    private readonly Node?[] limbs = new Node?[Limbs.Length];
    private readonly Steps[] limbSteps = new Steps[Limbs.Length];
    private Steps eye, view, runner, front, chased;
    private Node? model;
    private float second, pace;

    public Picture(int seed, List<Leap> found)
    {
        (this.seed, this.found) = (seed, found);
        panels = new Panels(Note);
        things = new Things(Note);
    }

    public void Compare(float now)
    {
        second = now;
        // An old view that fades over the new one hides its change, and a cut-scene is cut.
        if (panels.Compare() || Scenes.First<SceneDissolve>() != null || Scenes.First<TimelineEvents>() != null) Forget();
        else if (CameraController.instance.Live()?.mainCamera.Live() is { IsRunning: true } camera)
        {
            // After a leap of the camera everything is elsewhere in the picture.
            if (CompareCamera(camera)) things.Forget();
            CompareRunner();
            CompareChased();
            things.Compare(camera, model != null ? model.Position : Vector3.Zero);
        }
    }

    public void Note(string what, float size)
    {
        if (told.TryGetValue(what, out float last) && second - last < Silence) return;
        told[what] = second;
        found.Add(new Leap(what, size, seed, second, Where()));
    }

    private static string Where()
    {
        string panels = GUIPanels.instance.Live()?.ActivePanelsDebug() ?? "";
        LevelController? level = LevelController.instance;
        if (level == null || level.MainCharacterController.Live() is not { } runner || runner.ActiveController.Live() is not { } controller) return panels;
        return string.Create(CultureInfo.InvariantCulture,
            $"{level.currentBlock.Live()?.MyBlockTemplate.BlockIdentifier} {level.CurrentGameMode} {controller.MovementState} {runner.State} at {runner.MyTransform.Position.Z:0}, {panels}");
    }

    private void Forget()
    {
        things.Forget();
        Array.Clear(limbSteps);
        eye = view = runner = front = chased = default;
    }

    private bool CompareCamera(Camera camera)
    {
        float leap = eye.Add(camera.Node.Position), turn = view.Add(camera.Node.Forward * MathX.RadToDeg);
        if (leap > MostUnits) Note("camera leaps", leap);
        if (turn > MostDegrees) Note("camera turns", turn);
        return leap > MostUnits || turn > MostDegrees;
    }

    private void CompareRunner()
    {
        if (LevelController.instance.Live()?.MainCharacterController.Live()?.Visuals.Live() is not { ActiveInTree: true } visuals) return;
        if (visuals != model)
        {
            model = visuals;
            runner = front = default;
            Array.Clear(limbSteps);
            for (int i = 0; i < Limbs.Length; i++) limbs[i] = TrackTarget.Find(visuals, Limbs[i]);
        }
        // While the time slows down, stops or goes on again, steps can't be compared: a single frame between two pauses would be a leap.
        if (Time.Delta != pace)
        {
            pace = Time.Delta;
            runner = front = chased = default;
            Array.Clear(limbSteps);
        }
        float leap = runner.Add(visuals.Position), turn = front.Add(visuals.Forward * MathX.RadToDeg);
        if (leap > MostUnits) Note("runner leaps", leap);
        if (turn > MostTurn) Note("runner turns", turn);
        for (int i = 0; i < Limbs.Length; i++)
            if (limbs[i].Live() is { } limb && limbSteps[i].Add(visuals.PointToLocal(limb.Position)) is > MostUnits and var far) Note("limb leaps", far);
    }

    private void CompareChased()
    {
        MissionObject? ahead = LevelController.instance.Live()?.missionObject;
        // While the runner flies above the town it is out of sight.
        if (ahead == null || ahead.Node.GetBelow<Renderer>().Live() is not { Enabled: true }) chased = default;
        else if (chased.Add(ahead.Node.Position) is > MostUnits and var leap) Note("chased leaps", leap);
    }
}
