/*
 * Holds the data of one step in a play test: which value is meant, how to compare or change it,
 * and the operand as text. Execute comes from AutomationSkill and only queues a wait of one frame,
 * whatever the fields say.
 */
namespace Game;

/// <summary>Names a value of the game to look at or to change. No item uses this step yet.</summary>
[AssetMenu("RUdeza/Skills/AutomationCustomCheck")]
[SkillInfo(SkillCategory.Automation, "CustomCheck", SkillType.AlwaysActive)]
public sealed class AutomationCustomCheck : AutomationSkill
{
    public CheckType MyCheckType;
    public ComparisonType MyComparisonType;
    public string CheckValue = "";
    public float MaxWaitTimeSeconds = 5;
    public int MinWaitTimeFrames = 15;
    public bool PrintOk;
    public bool PrintTimeWaited = true;
    public bool ErrorPrinted;
    public bool CallbackFlag;

    public override bool IsBlocking => true;
}

public enum CheckType
{
    None = 0,
    DatabaseOpen = 1,
    InitSceneAndResload = 2,
    ConnectedToServer = 3,
    LoadingScreenDone = 4,
    Currency1Amount = 10,
    Currency2Amount = 11,
    PlayerDead = 12,
    SetTimescale = 13,
    SetRandomFramerate = 14,
    SetSlowJobQueue = 15,
    ModifyCurrentMission = 16,
    PlayerStartedRunning = 17,
    ModifyCurrentEnergy = 18,
}

public enum ComparisonType
{
    /// <summary>
    /// The numbers follow the position, None 0 to Divide 12, so a member put in between shifts
    /// those behind it.
    /// </summary>
    None, Equals, Less, LessEqual, Greater, GreaterEqual, StartsWith, EndsWith, Contains, Set, Add, Multiply, Divide,
}
