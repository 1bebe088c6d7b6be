namespace Varnel.Skills;

/// <summary>What a skill keeps for one activation of its group.</summary>
public class SkillData(SkillGroupActivation skillGroupActivation, byte skillIndex)
{
    public byte skillIndex { get; } = skillIndex;
    /// <summary>Has no effect.</summary>
    public bool VisualOnly { get; set; }
    public SkillGroupActivation skillGroupActivation { get; } = skillGroupActivation;

    public ItemAsset GetItemAsset() => skillGroupActivation.itemAssetActivations.itemAsset;
    /// <inheritdoc cref="SkillGroupActivationBase.ProjectState"/>
    public byte ProjectState => skillGroupActivation.ProjectState(skillIndex);
    public void SetProjectState(byte value) => skillGroupActivation.SetProjectState(skillIndex, value);
}
