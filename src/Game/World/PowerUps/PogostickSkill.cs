namespace Game;

/// <summary>The runner has springs under his feet.</summary>
[AssetMenu("RUdeza/Skills/Pogostick")]
[SkillInfo(SkillCategory.Gameplay, "Pogostick", SkillType.AlwaysActive)]
public sealed class PogostickSkill : TimedSkill
{
    public static bool PogostickActive { get; set; }

    protected override bool IsOn { get => PogostickActive; set => PogostickActive = value; }
    protected override RunBonusType LongerBy => RunBonusType.HighJumpDuration;

    protected override IEnumerator<Wait> Work(GameSkillData activation)
    {
        ReadDuration(activation);
        yield return Wait.NextFrame;
        ShowIndicator();
        AudioSystem.instance!.playEffectClip(SoundEffectId.TanHuang, force: true);
        SwitchSprings(true);
        HighJumpCamera camera = new(Runner);
        for (bool goesOn = IsTimeLeft; goesOn; goesOn = Tick())
        {
            yield return Wait.NextFrame;
            camera.Follow();
        }
        Routines.Shared.Run(camera.FollowToTop());
    }

    public override void Cleanup(SkillGroupActivationBase group, byte skillIndex)
    {
        // The springs go while the flag is on: the runner may be on his way up to what the springs have brought, which stays until the
        // next change.
        SwitchSprings(false);
        base.Cleanup(group, skillIndex);
    }

    private static void SwitchSprings(bool on)
    {
        if (LevelController.instance.Live() is not { } level) return;
        level.CheckHidableCollectablesVisibility(null);
        level.MainCharacterController.Live()?.SetItemHighJumpEnabled(on);
    }
}
