/*
 * Lists the accessories by number, without a record for None: Cape, 1, is entry 0, and Of
 * subtracts the one.
 */
namespace Game;

public sealed partial class AccessoriesAsset : DataAsset
{
    [IndexedBy(typeof(AccessoryType), First = 1)] public Accessory[] Accessories = [];
}
