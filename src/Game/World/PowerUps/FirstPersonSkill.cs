/*
 * Switches the cameras to the first-person view and changes the coins' texture until time runs
 * out. Work sets this up and then only counts frames; Cleanup puts the texture and the camera
 * back.
 */
namespace Game;

/// <summary>The player sees the road through the runner's eyes, and each coin counts as ten.</summary>
[AssetMenu("RUdeza/Skills/FirstPerson")]
[SkillInfo(SkillCategory.Gameplay, "FirstPerson", SkillType.AlwaysActive)]
public sealed class FirstPersonSkill : TimedSkill
{
    public static bool FirstPersonActive { get; set; }

    protected override bool IsOn { get => FirstPersonActive; set => FirstPersonActive = value; }
    protected override RunBonusType LongerBy => RunBonusType.FirstPersonDuration;

    protected override IEnumerator<Wait> Work(GameSkillData activation)
    {
        // A flight has begun in the same frame.
        if (!FirstPersonActive) yield break;
        AudioSystem.instance!.playEffectClip(SoundEffectId.HuMuJing, force: true);
        LevelController level = LevelController.instance!;
        // This changes the material itself, so coins that share it change together. Cleanup
        // restores DefaultCoinTex.
        level.CoinMaterial!.MainTexture = level.FirstPersonCoinTexture;
        ReadDuration(activation);
        ShowIndicator();
        CameraController cameras = CameraController.instance!;
        cameras.ActivateFirstPersonRunningCamera();
        cameras.SetFirstPersonClear(true);
        // Time is tested before the first wait, so a duration of zero ends the routine without
        // another frame.
        for (bool goesOn = IsTimeLeft; goesOn; goesOn = Tick()) yield return Wait.NextFrame;
    }

    public override void Cleanup(SkillGroupActivationBase group, byte skillIndex)
    {
        // Must be read before base.Cleanup, which clears the flag; afterwards it would be false
        // and the camera would not return to the lane.
        bool wasOn = FirstPersonActive;
        base.Cleanup(group, skillIndex);
        CameraController.instance.Live()?.SetFirstPersonClear(false);
        if (LevelController.instance.Live() is not { } level) return;
        if (level.CoinMaterial != null) level.CoinMaterial.MainTexture = level.DefaultCoinTex;
        // Otherwise a flight has taken the cameras over.
        if (wasOn) level.MainCharacterController.Live()?.ActiveController.Live()?.AdjustCameraToCurrentLane();
    }
}
