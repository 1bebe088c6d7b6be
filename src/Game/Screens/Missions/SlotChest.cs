namespace Game;

/// <summary>Gives a chest the look of the one that lies in the player's slot.</summary>
public sealed class SlotChest : Component
{
    protected override void OnCreate()
    {
        // Tools show the template without a player.
        if (DataHandler.instance.Live() is not DataHandler data) return;
        GlobalType kind = data.GetSlotChestType(0);
        if (!ResLoad.instance!.currenciesAsset.IsChest(kind)) return;
        if (ResLoadBase.LoadBundleAsset<Node>("Prefabs/Misc/Chests/" + kind, ".prefab", bundleIndex: 0).Live() is not Node look) return;
        List<MeshFilter> own = [], its = [];
        Node.GetAllBelow(own, inactive: true);
        look.GetAllBelow(its, inactive: true);
        // Both chests are variations of one template.
        for (int i = 0; i < own.Count; i++) own[i].Mesh = its[i].Mesh;
    }
}
