namespace Game.Tests;

/// <summary>An executer alone, and skills that do what a test tells them.</summary>
internal sealed class SkillStage : IDisposable
{
    private readonly TestHost host = new(types: typeof(Main).Assembly);

    public SkillStage()
    {
        Node node = new("Main");
        Executer = node.Add<SkillExecuter>();
        Main main = node.Add<Main>();
        (main.skillExecuter, main.skillExecuterNoKill) = (Executer, Executer);
        Frame();
    }

    public SkillExecuter Executer { get; }
    /// <summary>Names of the skills in the order of their steps; a minus stands for a cleanup.</summary>
    public List<string> Calls { get; } = [];

    /// <summary>Answers by their first letters (Yield, Done, Terminate, AtEnd), the last one for ever.</summary>
    public Scripted Skill(string name, string answers, SkillExecutionMode mode = SkillExecutionMode.None) =>
        new(Calls, answers) { Name = name, executionMode = mode };

    public ItemActivation Start(params BaseSkill[] skills) =>
        Executer.ActivateNewItemAssetSkills(Item(skills), SkillAction.OnActivate);

    public static ItemAsset Item(params BaseSkill[] skills) => new()
    {
        Name = "Item", SkillGroups = [new SkillGroup { Action = SkillAction.OnActivate, Skills = [.. skills] }],
    };

    public void Frame(float seconds = 0.25f) => host.Frame(seconds);

    /// <summary>What has been called since the last look.</summary>
    public string Take()
    {
        string calls = string.Join(' ', Calls);
        Calls.Clear();
        return calls;
    }

    public int TakeErrors() => host.TakeErrors().Count;

    public void Dispose() => host.Dispose();

    public sealed class Scripted(List<string> calls, string answers) : BaseSkill
    {
        private int step;

        public SkillDataFlags Offers { get; init; }
        public Action<SkillGroupActivation, byte>? Does { get; init; }

        public override SkillDataFlags ProvidedSkillData => Offers;
        public override SkillData? CreateSkillData(SkillGroupActivation group, byte skillIndex) =>
            Offers == SkillDataFlags.None ? null : new InstanceSkillData(group, skillIndex);

        public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
        {
            calls.Add(Name);
            Does?.Invoke(group, skillIndex);
            return answers[Math.Min(step++, answers.Length - 1)] switch
            {
                'Y' => SkillResult.YieldFrame,
                'D' => SkillResult.Done,
                'T' => SkillResult.Terminate,
                _ => SkillResult.AtEnd,
            };
        }

        public override void Cleanup(SkillGroupActivationBase group, byte skillIndex) => calls.Add("-" + Name);
    }
}
