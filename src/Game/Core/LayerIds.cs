namespace Game;

/// <summary>
/// The layers of scene objects with the masks made of them, and a few values that the whole game reads.
/// Layers are looked up each time, because each run of the engine reads its own list.
/// </summary>
public static partial class LayerIds
{
    /// <summary>The length of one row of a block, along the road.</summary>
    public const float LanePieceLength = 6;
    public const float MinimumBlockGenerationDistance = 180;
    public const float MinimumMovementSpeed = 0.001f;

    // Priorities of background loading and of the routines' thread, as they are outside loading screens.
    public const int defaultbgLoadingPrio = 1;
    public const int defaultSchedulerPrio = 2;

    public static readonly Vector3 V3zero = Vector3.Zero;
    public static readonly Vector3 V3one = Vector3.One;
    public static readonly Vector3 V3Right = Vector3.UnitX;
    public static readonly Vector3 V3Up = Vector3.UnitY;
    public static readonly Vector3 V3Forward = Vector3.UnitZ;
    public static readonly Quaternion quatIdentity = Quaternion.Identity;

    public static readonly int shader_id_customTime = Shader.Id("_CustomTime");

    /// <summary>The character that the player runs with, or chooses in the menu.</summary>
    public static Node? PlayerTransform { get; set; }

    public static int layer_Default => Layers.Number("Default");
    public static int layer_Object => Layers.Number("Object");
    public static int layer_Enemy => Layers.Number("Enemy");
    public static int layer_Enemy_ignore_raycast => Layers.Number("Enemy_ignore_raycast");
    public static int layer_Terrain => Layers.Number("Terrain");
    public static int layer_MainCharacter => Layers.Number("MainCharacter");
    public static int layer_Projectile => Layers.Number("Projectile");
    public static int layer_InputLayer => Layers.Number("InputLayer");
    public static int layer_UI => Layers.Number("UI");
    public static int layer_Trigger => Layers.Number("Trigger");
    public static int layer_Obstacle => Layers.Number("Obstacle");
    public static int layer_Ramp => Layers.Number("Ramp");
    public static int layer_Collectable => Layers.Number("Collectable");
    public static int layer_AITrigger => Layers.Number("AITrigger");
    public static int layer_StuntTrigger => Layers.Number("StuntTrigger");

    public static int LayerMask_Default => 1 << layer_Default;
    public static int LayerMask_Obstacle => 1 << layer_Obstacle;
    public static int LayerMask_Ramp => 1 << layer_Ramp;
    public static int LayerMask_Ground => LayerMask_Obstacle | LayerMask_Ramp;
    public static int LayerMask_Trigger => 1 << layer_Trigger;
    public static int LayerMask_Stunt => 1 << layer_StuntTrigger;
    public static int LayerMask_TriggerStunt => LayerMask_Trigger | LayerMask_Stunt;
    public static int LayerMask_Collectable => 1 << layer_Collectable;
}
