namespace Game;

/// <summary>What becomes of a value outside its limits.</summary>
public enum LimitAction { None, Zero, Clamp, SetToValue }
