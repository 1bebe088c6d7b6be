namespace Game;

/// <summary>Hands the game's reports on to the channel, if there is one.</summary>
public sealed class ZizUdo(IZizUdoDotEventCaller? caller)
{
    public IZizUdoDotEventCaller? Caller { get; } = caller;

    /// <summary>An empty text stands for the number 1.</summary>
    public void DotEvent(string eventName, string field, string? value)
    {
        if (value is { Length: 0 }) DotEvent(eventName, field, 1);
        else Caller?.ZizUdoDotEvent(eventName, field, value);
    }

    public void DotEvent(string eventName, string field, int value) => Caller?.ZizUdoDotEvent(eventName, field, value);
    public void DotEvent(string eventName, string field, float value) => Caller?.ZizUdoDotEvent(eventName, field, value);
    public void DotEvent(string eventName, object[] keyValues) => Caller?.ZizUdoDotEvent(eventName, keyValues);
}
