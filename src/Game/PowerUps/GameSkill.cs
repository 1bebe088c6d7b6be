namespace Game;

/// <summary>A power-up. One object serves all its activations, so that only one can run at a time.</summary>
public abstract partial class GameSkill : BaseSkill
{
    public float DurationIncreasePerLevel = 1;
    public SpriteId SkillIcon;

    /// <summary>Seconds of the present activation.</summary>
    public float Elapsed { get; set; }
    public bool IsSkillActive { get; set; }

    public override SkillData CreateSkillData(SkillGroupActivation group, byte skillIndex) => new GameSkillData(group, skillIndex);
    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex) => NotYet.Answer(SkillResult.Done);
}
