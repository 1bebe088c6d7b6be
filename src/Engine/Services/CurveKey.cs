namespace Engine;

/// <summary>A point of a curve with the slopes on its two sides.</summary>
public readonly record struct CurveKey(float Time, float Value, float In, float Out);
