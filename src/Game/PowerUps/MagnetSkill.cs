namespace Game;

public sealed partial class MagnetSkill : GameSkill
{
    public static bool MagnetActive { get; set; }

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex) => NotYet.Answer<SkillResult>(SkillResult.Done);
}
