namespace Game;

/// <summary>Marks a flight that an item has started; the flight itself is a way to move.</summary>
[AssetMenu("RUdeza/Skills/SuperHero")]
[SkillInfo(SkillCategory.Gameplay, "SuperHero", SkillType.AlwaysActive)]
public sealed class SuperHeroSkill : GameSkill
{
    /// <summary>Keeps a second one from starting. Nothing else reads it yet.</summary>
    public static bool SuperHeroActive { get; set; }

    protected override bool IsOn { get => SuperHeroActive; set => SuperHeroActive = value; }

    protected override IEnumerator<Wait> Work(GameSkillData activation)
    {
        yield return Wait.NextFrame;
    }
}
