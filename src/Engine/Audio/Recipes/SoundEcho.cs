namespace Engine;

/// <summary>The sound comes back after so many seconds, this much weaker and duller each time. Several short ones make a room.</summary>
internal readonly record struct SoundEcho(float Delay, float Gain);
