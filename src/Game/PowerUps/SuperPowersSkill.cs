namespace Game;

public sealed partial class SuperPowersSkill : GameSkill
{
    public static bool SuperPowersActive { get; set; }

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex) => NotYet.Answer<SkillResult>(SkillResult.Done);
}
