/*
 * Sets the look of a journal cell and plays its clips; SetCellState accepts a null cell.
 */
namespace Game;

public sealed partial class UiCanvas_MissionJournal
{
    internal void SetCellState(MissionElementTemplate? cell, MissionCellState state, bool keepReward) => NotYet.Say();
    /// <summary>Answers how long the clip lasts.</summary>
    internal float PlayCellAnimation(int missionIndex, CellAnimationKind kind) => NotYet.Answer(0f);
}
