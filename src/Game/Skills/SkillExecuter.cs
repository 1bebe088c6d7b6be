namespace Game;

public sealed partial class SkillExecuter : SkillExecuterBase;
