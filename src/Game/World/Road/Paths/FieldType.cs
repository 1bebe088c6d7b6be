namespace Game;

/// <summary>What a stretch of a lane holds; one can run only where it is good.</summary>
public enum FieldType : byte { Good, Great, Ramp, Bad }
