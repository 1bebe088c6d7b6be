namespace Game;

public struct GlobalTypeInfo
{
    public GlobalType myGlobalType;
    public TextId myLocalizationID;
    public SpriteId image;
    /// <summary>Bits of <see cref="GlobalTypeFlags"/>.</summary>
    public ulong flags;
    public GlobalTypeGroup globalTypeGroup;
}
