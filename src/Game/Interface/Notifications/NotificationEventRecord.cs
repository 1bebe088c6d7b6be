namespace Game;

/// <summary>A piece of news for the listeners with its action and argument; their badges show the second argument.</summary>
public sealed record NotificationEventRecord(
    int notificationID, ID notificationEvent, bool canHaveMultipleListeners, string? arg, string? arg2);
