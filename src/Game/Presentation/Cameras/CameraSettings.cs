/*
 * Holds the axes as fields, so that TargetFollower changes these structs themselves and not
 * copies.
 */
namespace Game;

public sealed class CameraSettings
{
    public Axis X;
    public Axis Y;
    public Axis Z;
}
