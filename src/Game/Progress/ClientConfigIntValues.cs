namespace Game;

/// <summary>Numbers that the server gives to the game.</summary>
public sealed class ClientConfigIntValues
{
    public int[]? values { get; private set; }

    /// <summary>A longer list stays, a shorter one is replaced by zeros.</summary>
    public void ensureCapacity(int count)
    {
        if (values is null || values.Length < count) values = new int[count];
    }

    public void setValue(int index, int value)
    {
        if (values is not null && (uint)index < values.Length) values[index] = value;
    }
}
