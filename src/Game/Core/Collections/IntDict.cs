namespace Game;

/// <summary>Objects under numbers of 32 bits.</summary>
public sealed class IntDict<T>(int startCapacity) : SlotDict<int, T>(startCapacity) where T : class;
