namespace Game;

/// <summary>Objects under enumeration values of 16 bits.</summary>
public sealed class ShortDict<T>(int startCapacity) : SlotDict<short, T>(startCapacity) where T : class;
