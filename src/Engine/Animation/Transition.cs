namespace Engine;

/// <summary>A way into another state.</summary>
internal sealed class Transition
{
    /// <summary>None for a way from any state.</summary>
    public int? From { get; init; }
    /// <summary>The states that a way from any state leaves out.</summary>
    public int[] Except { get; init; } = [];
    public int To { get; init; }
    public Condition[] Conditions { get; init; } = [];
    /// <summary>The parameters that are used up.</summary>
    public int[] Triggers { get; init; } = [];
    /// <summary>Waits for the clip to have run through.</summary>
    public bool AtEnd { get; init; }
    /// <summary>Seconds.</summary>
    public float Blend { get; init; }

    /// <summary>
    /// Only a trigger leads from any state into the one that already plays, which then starts again:
    /// a switch that stays on would start it anew in every frame.
    /// </summary>
    public bool Leaves(int state) =>
        From is { } from ? from == state : Array.IndexOf(Except, state) < 0 && (state != To || Triggers.Length > 0);
}
