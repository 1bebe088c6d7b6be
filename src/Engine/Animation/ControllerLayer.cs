namespace Engine;

/// <summary>States of which one plays at a time. Later layers win for the values that their clips write.</summary>
internal sealed class ControllerLayer
{
    public required ControllerState[] States { get; init; }
    public int Entry { get; init; }
    /// <summary>Those from any state first, else as written.</summary>
    public Transition[] Transitions { get; init; } = [];

    public int IndexOf(int id)
    {
        for (int i = 0; i < States.Length; i++)
            if (States[i].Id == id) return i;
        return -1;
    }
}
