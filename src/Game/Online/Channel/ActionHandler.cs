namespace Game;

/// <summary>Keeps what is to be called when an answer comes.</summary>
public sealed class ActionHandler(Action? complete)
{
    public Action? Complete { get; private set; } = complete;

    public void Clear() => Complete = null;

    public void Invoke(bool clear)
    {
        Action? call = Complete;
        if (clear) Clear();
        call?.Invoke();
    }
}

/// <summary>An <see cref="ActionHandler"/> whose answer brings a value. Nothing in the game uses it yet.</summary>
public sealed class ActionHandler<T>(Action<T>? complete)
{
    public Action<T>? Complete { get; private set; } = complete;

    public void Clear() => Complete = null;

    public void Invoke(T value, bool clear)
    {
        Action<T>? call = Complete;
        if (clear) Clear();
        call?.Invoke(value);
    }
}
