namespace Game;

public sealed partial class DoubleCoinsSkill : GameSkill
{
    public static bool DoubleCoinsActive { get; set; }

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex) => NotYet.Answer<SkillResult>(SkillResult.Done);
}
