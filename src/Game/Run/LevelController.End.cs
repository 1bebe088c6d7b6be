/*
 * Holds how a run ends: two flags, the reason of death and its offset. The reason starts as an
 * empty string, not null.
 */
namespace Game;

public sealed partial class LevelController
{
    public const string ReasonOfDeath_Hole = "Hole";

    public bool RunEnding { get; set; }
    public bool RunEndingFlashActive { get; set; }
    public string reasonOfDeath { get; set; } = "";
    public Vector3 reasonOfDeathOffset { get; set; }

    public void RunEnded(RunEndReason reason) => NotYet.Say();
    public int CurrentRunScore => NotYet.Answer(0);
    public static int ConvertStuntScoreToCoins(int stuntScore) => NotYet.Answer(0);
}
