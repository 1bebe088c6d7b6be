namespace Game;

public sealed partial class SuperHeroSkill : GameSkill
{
    public static bool SuperHeroActive { get; set; }

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex) => NotYet.Answer<SkillResult>(SkillResult.Done);
}
