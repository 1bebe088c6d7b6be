namespace Engine;

/// <summary>Which values the clips of a controller write, worked out once for all animators that run it.</summary>
internal sealed class ControllerPlan
{
    /// <param name="clips">What plays for each clip of the rules.</param>
    public ControllerPlan(Clip[] clips)
    {
        Clips = clips;
        Dictionary<TrackTarget, int> places = [];
        Slots = new int[clips.Length][];
        for (int i = 0; i < clips.Length; i++)
        {
            Slots[i] = new int[clips[i].Tracks.Length];
            for (int k = 0; k < Slots[i].Length; k++)
            {
                TrackTarget target = clips[i].Tracks[k].Target;
                if (!places.TryGetValue(target, out int place)) places[target] = place = places.Count;
                Slots[i][k] = place;
            }
        }
        Targets = [.. places.Keys];
    }

    public Clip[] Clips { get; }
    public TrackTarget[] Targets { get; }
    /// <summary>For each clip the places of its tracks' targets.</summary>
    public int[][] Slots { get; }
}
