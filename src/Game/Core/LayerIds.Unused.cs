// Nothing in the game calls these yet.
namespace Game;

public static partial class LayerIds
{
    // Priorities of background loading and of the routines' thread, as they are outside loading screens.
    public const int defaultbgLoadingPrio = 1;
    public const int defaultSchedulerPrio = 2;

    public static readonly Vector3 V3zero = Vector3.Zero;
    public static readonly Vector3 V3one = Vector3.One;
    public static readonly Vector3 V3Right = Vector3.UnitX;
    public static readonly Vector3 V3Up = Vector3.UnitY;
    public static readonly Vector3 V3Forward = Vector3.UnitZ;
    public static readonly Quaternion quatIdentity = Quaternion.Identity;
    public static int layer_Object => Layers.Number("Object");
    public static int layer_Enemy => Layers.Number("Enemy");
    public static int layer_Enemy_ignore_raycast => Layers.Number("Enemy_ignore_raycast");
    public static int layer_Terrain => Layers.Number("Terrain");
    public static int layer_Projectile => Layers.Number("Projectile");
    public static int layer_InputLayer => Layers.Number("InputLayer");
    public static int layer_UI => Layers.Number("UI");
    public static int layer_AITrigger => Layers.Number("AITrigger");
}
