/*
 * Names combinations of particle effects and animations, stored as one byte.
 */
namespace Game;

public enum ObstacleEffectKind : byte
{
    None = 0, ParticleEffect, Animation, ParticleEffectAndAnimation, AnimationAndParticleEffect, AnimationParticleAnimation,
    /// <summary>
    /// Counting goes on from 6 to 10, so a name inserted here shifts those after it.
    /// </summary>
    AnimationIdle = 6, AnimationIdleAndReact, AnimationIdleAndParticleEffect, AnimationAndInteractAnimation, InteractAnimation,
}
