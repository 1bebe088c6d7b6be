namespace Varnel.Skills;

/// <summary>The state of one skill in a running group.</summary>
public partial struct ChainedSkillEntry
{
        public byte skillActivationEnded;
        public byte childSkillIndex;
        public SkillData? skillActivation;
}
