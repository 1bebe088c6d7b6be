namespace Game;

/// <summary>Plays the cut-scenes that end a mission.</summary>
public static partial class TimelineController
{
    /// <summary>Shows a copy of the template where the player is, and answers what plays it.</summary>
    public static ClipPlayer? PlayTimeline(TimelineType type, Node template) => NotYet.Answer<ClipPlayer?>(null);
}
