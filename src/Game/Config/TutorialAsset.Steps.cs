/*
 * Counts the triggers of tutorials and finds their states. Every call goes to NotYet: the two
 * counting methods return nothing and change no state here, while the queries offer 0 and an empty
 * state.
 */
namespace Game;

public sealed partial class TutorialAsset
{
    public void ResetTriggerCounts() => NotYet.Say();
    public void CountTrigger(int tutorialId, GlobalType trigger) => NotYet.Say();
    public int CountCompletedStates(int tutorialId, GlobalType trigger) => NotYet.Answer(0);
    public TutorialState FindState(int tutorialId, GlobalType trigger) => NotYet.Answer<TutorialState>(default);
}
