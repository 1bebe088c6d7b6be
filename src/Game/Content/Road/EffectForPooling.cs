/*
 * Pairs an effect with the pool size it needs; SiteTemplate lists these as UsedEffects.
 */
namespace Game;

public struct EffectForPooling
{
    public EffectId Effect;
    public int NeededPoolSize;
}
