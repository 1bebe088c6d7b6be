/*
 * Describes one step of a tutorial, with the trigger it waits for and two counts. As a struct it
 * is copied on assignment, so a changed copy leaves the listed state as it was.
 */
namespace Game;

public struct TutorialState
{
    public int tutorialId;
    public int stepId;
    public bool tutorialEnd;
    public GlobalType triggerType;
    public int triggerCount;
    public int requiredCount;
}
