namespace Game;

/// <summary>A trigger that has to be met so often in a tutorial.</summary>
public struct TutorialState
{
    public int tutorialId;
    /// <summary>With this state the tutorial is over.</summary>
    public bool tutorialEnd;
    public GlobalType triggerType;
    /// <summary>How often the trigger was met in this run.</summary>
    [NotStored] public int triggerCount;
    public int requiredCount;

    // Nothing in the game reads these yet.
    public int stepId;

    public readonly bool Waits(int tutorial, GlobalType trigger) => tutorialId == tutorial && triggerType == trigger;
}
