namespace Game;

public struct GlobalTypeInfo
{
    public GlobalType myGlobalType;
    public SpriteId image;
    /// <summary>Bits of <see cref="GlobalTypeFlags"/>.</summary>
    public ulong flags;

    // Nothing in the game reads these yet.
    public TextId myLocalizationID;
    public GlobalTypeGroup globalTypeGroup;
}
