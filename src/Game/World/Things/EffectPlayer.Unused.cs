// Nothing in the game calls these yet.
namespace Game;

public sealed partial class EffectPlayer
{
    public float GetDuration() => Duration;
}
