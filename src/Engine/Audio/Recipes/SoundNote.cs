namespace Engine;

/// <summary>Times in seconds, pitch in hertz.</summary>
internal readonly record struct SoundNote(float At, float Length, float Pitch, float Gain);
