/*
 * Answers the spacing, speed and target of a mission, by level where the value differs, and can
 * take over the tuning of another mission.
 */
namespace Game;

public sealed partial class Mission
{
    public int GetTargetSpacing(int level) => NotYet.Answer(0);
    public int GetHealthSpacing(int level) => NotYet.Answer(0);
    public int GetMinSpeed(int level) => NotYet.Answer(0);
    public int GetMaxSpeed(int level) => NotYet.Answer(0);
    public string GetCurrentTargetString() => NotYet.Answer("");
    public int GetDisplayTarget() => NotYet.Answer(0);
    public void CopyTuningFrom(Mission other) => NotYet.Say();
}
