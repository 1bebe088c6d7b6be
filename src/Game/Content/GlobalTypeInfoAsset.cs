/*
 * Holds one info per global type, at the index of the type's number.
 */
namespace Game;

public sealed partial class GlobalTypeInfoAsset : DataAsset
{
    [IndexedBy(typeof(GlobalType))] public GlobalTypeInfo[] infos = [];
}
