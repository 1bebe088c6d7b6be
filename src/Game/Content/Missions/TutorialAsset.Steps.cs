/*
 * Counts how often tutorial triggers are met and tells how many states are complete. CountTrigger
 * raises the counts kept in tutorialStates, CountCompletedStates compares them with requiredCount,
 * and ResetTriggerCounts starts them afresh. States are matched by tutorial and trigger together.
 */
namespace Game;

public sealed partial class TutorialAsset
{
    public void ResetTriggerCounts()
    {
        // TutorialState is a struct, so the ref is needed to write into the array; a plain loop
        // variable would be a copy.
        foreach (ref TutorialState state in tutorialStates.AsSpan()) state.triggerCount = 0;
    }

    public void CountTrigger(int tutorialId, GlobalType trigger)
    {
        // Several states may wait for the same trigger, and one call counts for each of them.
        foreach (ref TutorialState state in tutorialStates.AsSpan())
            if (state.Waits(tutorialId, trigger)) state.triggerCount++;
    }

    /// <summary>
    /// A state that requires 3 is counted from its third trigger on, and again at each later call
    /// until the reset.
    /// </summary>
    public int CountCompletedStates(int tutorialId, GlobalType trigger)
    {
        int count = 0;
        foreach (TutorialState state in tutorialStates)
            if (state.Waits(tutorialId, trigger) && state.triggerCount >= state.requiredCount) count++;
        return count;
    }

    /// <summary>The first state that waits for the trigger; an empty one when none does.</summary>
    public TutorialState FindState(int tutorialId, GlobalType trigger)
    {
        foreach (TutorialState state in tutorialStates)
            if (state.Waits(tutorialId, trigger)) return state;
        return default;
    }
}
