namespace Game;

/// <summary>
/// One flight: from a launch pad into space, along a trail of coins, and down onto another road. Two white flashes hide the
/// changes of scene.
/// </summary>
/// <remarks>
/// Launch: onto the launch pad, into the craft, and up.<br/>
/// Space: along the trail, while the new road is built.<br/>
/// Landing: down onto it.
/// </remarks>
internal sealed partial class SuperHeroFlight(SuperHeroController hero)
{
    private readonly LevelController level = LevelController.instance!;
    private readonly CameraController cameras = CameraController.instance!;
    private readonly AudioSystem audio = AudioSystem.instance!;
    private readonly Node player = hero.MyTransform;

    private static MainCharacterController Runner => LevelController.instance!.MainCharacterController;
    private SuperHeroSettings Values => hero.ModeSettings;

    public IEnumerator<Wait> Run()
    {
        try
        {
            foreach (Wait wait in Launch().Concat(Fly()).Concat(Land()))
            {
                yield return wait;
                if (level.RunEnding) yield break;
            }
        }
        finally { CleanUp(); }
    }

    /// <summary>Ends all that nobody else knows of, whatever has ended the flight.</summary>
    private void CleanUp()
    {
        LeaveTeleporter();
        ShowCharacter();
        cameras.LeaveOut(0);
        RemoveSpeedLines();
        StopWind();
        if (noise != null) noise.Amplitude = 0;
        hero.SpeedUpModifier = 1;
        // Another road may wait for this.
        LevelRestartJob.PausedState1 = false;
    }

    /// <summary>Covers the picture with white, or uncovers it.</summary>
    private IEnumerable<Wait> Flash(bool covers)
    {
        double start = Time.Now;
        while (true)
        {
            float progress = (float)(Time.Now - start) / hero.GetFlashDurationHalf();
            level.energyController.gameplayCanvas.Live()?.SetFlashColor(
                Color.White.WithAlpha(covers ? MathF.Min(1, progress) : 1 - progress));
            if (progress >= 1) break;
            yield return Wait.NextFrame;
        }
    }

    /// <summary>The camera chosen in this frame shows the picture at once: it is far from where the last one was.</summary>
    private IEnumerable<Wait> CutCamera()
    {
        cameras.rigBrain.Blends = cameras.cutAllBlends;
        yield return Wait.NextFrame;
        cameras.rigBrain.Blends = cameras.defaultCustomBlends;
    }

    private float LengthOf(AnimationClipType clip) =>
        ResLoad.instance!.characterInfoAsset.GetAnimationClip(Runner.currentCharacter, clip).Live()?.Length ?? 0;
}
