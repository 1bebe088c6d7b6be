namespace Game;

/// <summary>A power-up. One object serves all its activations, so that only one can run at a time.</summary>
public abstract class GameSkill : BaseSkill
{
    /// <summary>Has no effect: <see cref="TimedSkill"/> asks the player's data how long a level lasts.</summary>
    public float DurationIncreasePerLevel = 1;
    public SpriteId SkillIcon;

    /// <summary>Seconds of the present activation.</summary>
    public float Elapsed { get; set; }
    public bool IsSkillActive { get; set; }

    /// <summary>The flag that the rest of the game reads.</summary>
    protected abstract bool IsOn { get; set; }

    /// <summary>What the power-up does, step by step; it ends with the last one.</summary>
    protected abstract IEnumerator<Wait> Work(GameSkillData activation);

    public override SkillData CreateSkillData(SkillGroupActivation group, byte skillIndex) => new GameSkillData(group, skillIndex);

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        // Without a routine the group ends, and with it the power-up that is on already.
        if (IsOn) return SkillResult.Done;
        IsOn = IsSkillActive = true;
        group.AddRoutine(Work(group.DataOf<GameSkillData>(skillIndex)!), blocking: true, skillIndex);
        return SkillResult.Done;
    }

    public override void Cleanup(SkillGroupActivationBase group, byte skillIndex)
    {
        Elapsed = 0;
        IsOn = IsSkillActive = false;
        if (group.DataOf<GameSkillData>(skillIndex) is not { } activation) return;
        Tools.EndEffect(activation.Instance);
        activation.Instance = null;
        if (LevelController.instance.Live() is { RunEnding: false })
            AudioSystem.instance.Live()?.playEffectClip(SoundEffectId.QiDong, force: false);
    }
}
