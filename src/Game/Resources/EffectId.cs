/*
 * Numbers the effects whose member names double as template names, so renaming a member also
 * changes which template it stands for.
 */
namespace Game;

/// <summary>Each value is the name of an effect template.</summary>
public enum EffectId : sbyte
{
    /// <summary>
    /// The explicit numbers only continue the count. A member inserted after Effect_Collect_Powerup
    /// would also get 6, the value of the next one, and the compiler accepts such duplicates.
    /// </summary>
    None = 0, Collect_Coin, Character_Hit, Obstacle_Crystalbeam, Effect_Win_Confetti_in_Game, Effect_Collect_Powerup,
    Effect_PowerUp_LongDistance_Shine_Yellow = 6, Obstacle_Crystalbeam_Wall, Effect_Crystal_Spark_Orb,
    Effect_Collide_LiquidSplash_Green = 9, Effect_Character_Obstacle_Collision_01, Effect_SpeedLines_in_Space,
    Effect_SpeedLines_in_Space_Intense = 12, Effect_Lawnmower_GrassTrail, Effect_Crystalbeam_Wall_Inner_Looping,
    Effect_Crystalbeam_Wall_Outer_Looping = 15, Effect_Sleeping_Gas_Atmospheric_2D, Effect_Trick_Get_Vehicle,
    Effect_Trick_Performed_BASIC = 18, Effect_Trick_Performed_GREAT, Effect_Trick_Performed_PERFECT, Effect_Trick_Trail_BASIC,
    Effect_Trick_Trail_GREAT = 22, Effect_Trick_Trail_PERFECT, Effect_ObstacleDestroy_Shockwave, Effect_Teleport_In,
    Effect_Teleport_Out = 26, Effect_Rocket_Fire, Effect_Scooter_Fire, Effect_Character_Power_Boom, Obstacle_Geysir,
    /// <summary>
    /// Counting on from 31, WormholeCanvas is 34 and MAX 35, one above the last effect.
    /// </summary>
    Obstacle_StormSpew = 31, Obstacle_Steam, Obstacle_BlueBurner, WormholeCanvas, MAX,
}
