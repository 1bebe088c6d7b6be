namespace Game;

/// <summary>Each value is the name of the shake's asset.</summary>
public enum CameraShakeType : byte
{
    Default_Shake = 0, Full_Collision_Shake, Side_Collision_Shake, Superhero_Landing_Shake, Superhero_Cannon_Shoot_Shake,
    Weak_Looping_Shake = 5, Character_Power_Boom_Shake, COUNT,
}
