namespace Game;

/// <summary>The end of a scripted play test. No item uses this step yet.</summary>
[AssetMenu("RUdeza/Skills/AutomationReportDone")]
[SkillInfo(SkillCategory.Automation, "ReportDone", SkillType.AlwaysActive)]
public sealed class AutomationReportDone : AutomationSkill
{
    public override bool IsBlocking => true;

    // Nothing in the game calls this yet.
    public static string DescribeTestCase(int number) => number switch
    {
        1 or 2 => "TestCase completed ",
        3 => "TestCase TODO ",
        _ => "TestCase unknown ",
    } + ByteOrderUtil.IntToText(number);
}
