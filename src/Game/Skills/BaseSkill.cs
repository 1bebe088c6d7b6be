namespace Varnel.Skills;

/// <summary>
/// A step of what an item does. One object serves all its activations: what belongs to one of them lies in its data. Items may use any
/// kind of step; many kinds wait for the first item that does.
/// </summary>
public abstract partial class BaseSkill : DataAsset
{
    public bool Enabled = true;
    public bool _BlockExecution;
    public SkillExecutionMode executionMode;
    [SkillTypeField] public SkillType skillType;
}
