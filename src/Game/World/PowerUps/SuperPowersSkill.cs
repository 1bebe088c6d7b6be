namespace Game;

/// <summary>Nothing stops the runner: he smashes what he can, without gloves, and what he hits costs him nothing.</summary>
[AssetMenu("RUdeza/Skills/SuperPowers")]
[SkillInfo(SkillCategory.Gameplay, "Super Powers", SkillType.AlwaysActive)]
public sealed class SuperPowersSkill : TimedSkill
{
    /// <summary>What is seen around the runner meanwhile.</summary>
    public Node? Aura;

    public static bool SuperPowersActive { get; set; }

    protected override bool IsOn { get => SuperPowersActive; set => SuperPowersActive = value; }
    protected override RunBonusType LongerBy => RunBonusType.SuperPowers;

    protected override IEnumerator<Wait> Work(GameSkillData activation)
    {
        ReadDuration(activation);
        yield return Wait.NextFrame;
        ShowIndicator();
        activation.Instance = Aura.Live()?.Copy(Runner.MyTransform);
        for (bool goesOn = IsTimeLeft; goesOn; goesOn = Tick()) yield return Wait.NextFrame;
    }
}
