/*
 * Names the waves a layer can use, written lower-case in recipes.
 */
namespace Engine;

internal enum SoundWave { Sine, Triangle, Square, Saw, Noise, Pluck, Bell }
