namespace Game;

/// <summary>
/// The layers of scene objects with the masks made of them, and a few values that the whole game reads.
/// Layers are looked up each time, because each run of the engine reads its own list.
/// </summary>
/// <remarks>
/// Checks (in Content): sites in masks, and kinds of objects.<br/>
/// </remarks>
public static partial class LayerIds
{
    /// <summary>The length of one row of a block, along the road.</summary>
    public const float LanePieceLength = 6;
    public const float MinimumBlockGenerationDistance = 180;
    public const float MinimumMovementSpeed = 0.001f;

    public static readonly int shader_id_customTime = Shader.Id("_CustomTime");

    /// <summary>The character that the player runs with, or chooses in the menu.</summary>
    public static Node? PlayerTransform { get; set; }

    public static int layer_Default => Layers.Number("Default");
    public static int layer_MainCharacter => Layers.Number("MainCharacter");
    public static int layer_Trigger => Layers.Number("Trigger");
    public static int layer_Obstacle => Layers.Number("Obstacle");
    public static int layer_Ramp => Layers.Number("Ramp");
    public static int layer_Collectable => Layers.Number("Collectable");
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
