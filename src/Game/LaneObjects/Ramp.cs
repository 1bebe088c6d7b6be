/*
 * Stores a ramp's length, which is 0 until set.
 */
namespace Game;

public sealed partial class Ramp : Component
{
    public float RampLength;
}
