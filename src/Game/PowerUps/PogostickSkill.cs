namespace Game;

public sealed partial class PogostickSkill : GameSkill
{
    public static bool PogostickActive { get; set; }

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex) => NotYet.Answer<SkillResult>(SkillResult.Done);
}
