namespace Game;

/// <summary>A message of the transport on its way to the main thread. What the number means depends on the type.</summary>
public readonly record struct QueuedMessage(NetworkMessageType myType, long data = 0);
