namespace Game;

/// <summary>Plays the cut-scenes that end a mission.</summary>
public static class TimelineController
{
    /// <summary>How far a cut-scene bends down, and its camera with it, when the dance begins.</summary>
    private const float EndTilt = 15;

    /// <summary>Shows a copy of the template where the player is, and answers what plays it.</summary>
    public static ClipPlayer? PlayTimeline(TimelineType type, Node template)
    {
        Node scene = template.Copy();
        ClipPlayer? timeline = scene.Get<ClipPlayer>();
        if (timeline == null)
        {
            Log.Error("The cut-scene " + type + " has nothing that plays it.");
            scene.Remove();
            return null;
        }
        LevelController level = LevelController.instance!;
        MainCharacterController player = level.MainCharacterController;
        if (type == TimelineType.Mission_1_Saving_Brannik)
        {
            if (level.missionObject != null) level.missionObject.Node.Active = false;
            float joy = Tools.GetAnimationClipLength(player.MyAnimator, RunnerClips.GoalAirings)
                + Tools.GetAnimationClipLength(player.MyAnimator, RunnerClips.GoalDance);
            if ((scene.GetBelow<ObjectGlobalInfoBase>().Live()?.Node.Get<Animator>()).Live() is { } actor) Dress(actor, player.MyAnimator);
            Routines.Shared.Run(End(scene, (float)timeline.Duration - joy));
        }
        scene.Position = new Vector3(0, LevelController.GetGroundYPos(), player.MyTransform.Position.Z);
        timeline.Play();
        GameLog.Write(typeof(TimelineController), GameLogLevel.DLevel2, $"Playing director {type} duration {timeline.Duration}");
        return timeline;
    }

    /// <summary>The actor gets the runner's model and plays him from now on.</summary>
    private static void Dress(Animator actor, Animator runner)
    {
        // The actor takes him as he is, and one who slides would raise dust until the end.
        if (runner.Node.Child("Dust").Live()?.Get<ParticleSystem>().Live() is { } dust) dust.Rate = 0;
        // What hangs on either stands as it stood on the other: the cut-scene is not yet where it plays.
        SlowMotionController.SwapChildren(actor.Node, runner.Node, keepWorld: false);
        actor.Controller = runner.Controller;
        // The actor looks for its nodes anew.
        actor.Node.Active = false;
        actor.Node.Active = true;
        runner.Enabled = false;
        runner.Node.Active = false;
    }

    private static IEnumerator<Wait> End(Node scene, float delay)
    {
        yield return Wait.Seconds(delay);
        if (scene == null) yield break;
        scene.Child(0).Active = false;
        scene.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(EndTilt));
    }
}
