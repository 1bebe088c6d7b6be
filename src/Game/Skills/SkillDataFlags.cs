namespace Varnel.Skills;

/// <summary>What the data of a skill offers, or what a skill needs.</summary>
[Flags]
public enum SkillDataFlags
{
    None = 0,
    Source = 1,
    ActivationPosition = 2,
    TargetInstance = 4,
    TargetInstanceList = 8,
    TargetPosition = 16,
    TargetPositionList = 32,
    Parent = 64,
    Coroutine = 128,
    Instance = 256,
    Instance_Projectile = 512,
    Instance_ParticleSystem = 1024,
}
