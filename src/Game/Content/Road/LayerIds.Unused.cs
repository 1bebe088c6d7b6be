// Nothing in the game calls these yet.
namespace Game;

public static partial class LayerIds
{
    /// <summary>
    /// True only when value holds every bit of flags, so empty flags pass.
    /// </summary>
    public static bool HasFlags(GlobalTypeFlags value, GlobalTypeFlags flags) => (flags & ~value) == 0;
    public static void SetFlags(ref GlobalTypeFlags value, GlobalTypeFlags flags) => value |= flags;
    public static void UnsetFlags(ref GlobalTypeFlags value, GlobalTypeFlags flags) => value &= ~flags;

    /// <summary>
    /// Tests the other way round: flags may hold nothing outside allowed.
    /// </summary>
    public static bool IsWithinFlags(AccessoryMechanics flags, AccessoryMechanics allowed) => (flags & ~allowed) == 0;

    /// <summary>
    /// Needs all the bits: value 5 passes for 4 but fails for 6, because 6 &amp; ~5 leaves 2.
    /// </summary>
    public static bool HasIntFlags(int value, int flags) => (flags & ~value) == 0;
    /// <summary>
    /// One shared bit is enough; a zero on either side gives false.
    /// </summary>
    public static bool HasAnyIntFlag(int a, int b) => (a & b) != 0;

    public static Wait GetWait(float seconds) => Wait.Seconds(seconds);
    public static Wait GetRealtimeWait(float seconds) => Wait.RealSeconds(seconds);
}
