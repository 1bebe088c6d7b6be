namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum RatemeAction : byte { open, close, rate }
