namespace Game;

public sealed partial class FirstPersonSkill : GameSkill
{
    public static bool FirstPersonActive { get; set; }

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex) => NotYet.Answer<SkillResult>(SkillResult.Done);
}
