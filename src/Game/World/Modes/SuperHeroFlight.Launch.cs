namespace Game;

// The beginning of a flight: onto the launch pad, into the craft, and up.
internal sealed partial class SuperHeroFlight
{
    /// <summary>The rocket burns for so long.</summary>
    private const float BurnSeconds = 0.5835f;
    private const float Arrived = 0.1f;
    /// <summary>The part of the hero's way up that the camera goes along.</summary>
    private const float CameraClimb = 0.82f;
    /// <summary>The camera is a little farther than this from the craft.</summary>
    private const float BeforeCraft = 5.2f;
    private const string Craft = "feichuan";

    private readonly List<Renderer> hidden = [];
    private Node? teleporter;

    private Node Model => Runner.Visuals!;

    private IEnumerable<Wait> Launch()
    {
        level.energyController.paused = true;
        // The builder looks for free lanes on a road that is about to go.
        PathSliceBuilder.Instance.Live()?.Enabled = false;
        hero.ControlState = ControlFlags.AnimationControl;
        AnimatorParameterCache.ResetTriggers(hero.CharacterAnimator);
        hero.SetTrigger(MovementController.JumpId);
        BundleLoadRequest load = ResLoad.LoadBundleAssetAsync("Prefabs/Characters/Character_select_teleportation",
            ".prefab", bundleIndex: 0, 1);

        LevelTrigger pad = Runner.GameModeActivator!;
        Vector3 start = pad.ActivatorBone!.Position;
        hero.AdjustCameraToLane(LevelController.GetClosestLane(start.X));
        float ground = LevelController.GetGroundYPos(), speed = Runner.PreviousController!.BaseMovementSpeed;
        while (Vector3.Distance(player.Position, start) >= Arrived)
        {
            yield return Wait.NextFrame;
            player.Position = MathX.MoveTowards(player.Position, start, speed * Time.Delta);
        }
        if (pad != null) pad.Node.GetAbove<Collectable>().Live()?.CollectedByPlayer();
        while (!load.IsDone) yield return Wait.NextFrame;

        if (load.AssetTransform.Live() is { } template) EnterTeleporter(template.Copy());
        ShowCraft();
        audio.playEffectClip(SoundEffectId.Fly, force: true);
        foreach (Wait wait in Burn().Concat(Flash(covers: true)))
        {
            // The camera goes up with the hero, or he would leave the picture.
            float climbed = player.Position.Y - start.Y;
            level.RunningCameraDolly.TriggerY(ground + climbed * CameraClimb, immediate: true);
            // Lamps and roofs would hide him. The road below is farther away by then.
            cameras.LeaveOut(MathF.Min(climbed * 3, BeforeCraft));
            yield return wait;
        }
    }

    private IEnumerable<Wait> Burn()
    {
        EffectPlayer? rocket = level.PlayEffect(EffectId.Effect_Rocket_Fire, player.Position, player, laneObject: null,
            BurnSeconds, keepOffset: true);
        double start = Time.Now;
        while (Time.Now - start < BurnSeconds) yield return Wait.NextFrame;
        if (rocket != null) rocket.Stop();
    }

    /// <summary>Puts the hero into the teleporter, whose first node carries him up.</summary>
    private void EnterTeleporter(Node root)
    {
        teleporter = root;
        root.Position = player.Position;
        Animator lift = root.Child(0).Get<Animator>()!;
        player.SetParent(lift.Node);
        lift.SetTrigger("Play");
    }

    private void LeaveTeleporter()
    {
        if (teleporter == null) return;
        if (player != null)
        {
            player.SetParent(null);
            player.LocalScale = Vector3.One;
            player.Rotation = Quaternion.Identity;
        }
        teleporter.Remove();
        teleporter = null;
    }

    /// <summary>The craft has its pilot on board: the hero himself and all that he wears or holds go out of the picture.</summary>
    private void ShowCraft()
    {
        Model.GetAllBelow(hidden);
        hidden.RemoveAll(static renderer => !renderer.Enabled);
        foreach (Renderer renderer in hidden) renderer.Enabled = false;
        Model.Child(Craft)!.Active = true;
    }

    private void ShowCharacter()
    {
        foreach (Renderer renderer in hidden)
            if (renderer != null) renderer.Enabled = true;
        hidden.Clear();
        if (Runner.Live()?.Visuals.Live() is { } model) model.Child(Craft)!.Active = false;
    }
}
