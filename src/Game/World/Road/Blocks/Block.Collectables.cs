namespace Game;

// What the block has taken from pools, and gives back.
public sealed partial class Block
{
    /// <summary>Numbers the holders of groups, in all blocks together.</summary>
    public static int LaneObjectCounter { get; set; }

    public ObjectPool? GetObjectPool(LaneObjectType type) => LevelController.instance!.DictObjectPools.GetValueOrDefault(type);

    /// <summary>Gives the collectables back to their pools; with <paramref name="keep"/> it only clears its lists.</summary>
    /// <returns>How many of the layout's own went back.</returns>
    public int ReturnCollectablesToPool(bool keep)
    {
        HidableCollectables.Clear();
        int count = 0;
        if (!keep)
        {
            for (int i = 0; i < MyLaneObjects.Length; i++) count += ReturnCollectables(i);
            foreach (PoolItemHandle extra in ExtraCollectables ?? [])
                if (Find(extra) is { } item) ReturnLaneObjectToPool(item.Node.Get<LaneObject>()!);
            ExtraCollectables = null;
            CountRegularCoins = 0;
        }
        CheckStuntMissed();
        stuntAreas = null;
        return count;
    }

    private int ReturnCollectables(int index)
    {
        LaneObject? laneObject = MyLaneObjects[index];
        if (laneObject == null) return 0;
        LaneObjectGroupType groupType = MyBlockTemplate.LaneObjects[index].GroupType;
        if (groupType == LaneObjectGroupType.GroupWithParent || !LayerIds.IsCollectableObjectType(laneObject.ObjectType)) return 0;
        GameLog.Write(this, GameLogLevel.DLevel3, $"return {groupType} collectable to pool {laneObject.ObjectType} {laneObject.Node.Path}");
        if (groupType == LaneObjectGroupType.SingleObject)
        {
            ReturnLaneObjectToPool(laneObject);
            MyLaneObjects[index] = null;
            return 1;
        }
        int count = 0;
        LaneObject?[] children = laneObject.GetChildren()!;
        for (int i = 0; i < children.Length; i++)
        {
            if (children[i] == null) continue;
            ReturnLaneObjectToPool(children[i]!);
            children[i] = null;
            count++;
        }
        return count;
    }

    public void ReturnLaneObjectToPool(LaneObject laneObject)
    {
        laneObject.AboutToReturnToPool(this);
        if (laneObject.MyPoolItem is not { } item)
        {
            Tools.Destroy(laneObject.Node);
            return;
        }
        if (laneObject.ObjectType == LaneObjectType.Collectable_Coin)
        {
            // The coin may have stood for ten, which whoever takes it next would be paid.
            Collectable coin = laneObject.Node.Get<Collectable>()!;
            coin.SetMaterial(LevelController.instance!.CoinMaterial);
            coin.overrideMaterial = null;
        }
        item.ReturnToPool(deactivate: true);
        if (item.Node != null && item.Pool.Prefab != null) item.Node.LocalScale = item.Pool.Prefab.LocalScale;
    }

    /// <summary>Notes when the player has passed all stunt areas of the block and used none.</summary>
    private void CheckStuntMissed()
    {
        if (PlayerVisitedBlock != 1 || stuntAreas is not { Count: > 0 }) return;
        float player = LayerIds.PlayerTransform == null ? float.NegativeInfinity : LayerIds.PlayerTransform.Position.Z;
        foreach (LaneAsset area in stuntAreas)
            if (area.used != 0 || area.Node.Position.Z > player) return;
        MainCharacterController runner = LevelController.instance!.MainCharacterController;
        if (!runner.trackStuntLaneMisses) return;
        runner.stuntLaneMissed = true;
        GameLog.Write(this, GameLogLevel.DLevel2, $"stunt area missed {stuntAreas[^1].Node.Position} blockPos {Node.Position}");
    }

    /// <summary>Some collectables are there only for a player who needs them or can reach them.</summary>
    public void ChangeHidableCollectablesVisibility(Node? excluded)
    {
        if (Settings.Features.Live()?.disablePowerupLimits == true) return;
        foreach (LaneObject collectable in HidableCollectables)
        {
            // What was collected waits in its pool, or lies on another block by now.
            if (collectable == null || collectable.MyBlock != this || collectable.Node == excluded) continue;
            if (collectable.spawnGroup == PowerupSpawnGroupType.HealthCollectable) collectable.Node.Active = true;
            else if (collectable.spawnGroup is PowerupSpawnGroupType.TrickyJumpHealthCollectable
                or PowerupSpawnGroupType.TrickyJumpSuperPowersCollectable) collectable.Node.Active = PogostickSkill.PogostickActive;
        }
    }

    /// <summary>Turns letters that the player has by now into ones that he still needs.</summary>
    public void CheckAlreadyCollectedLetters(List<char> lettersLeft, LaneObject? excluded)
    {
        foreach (LaneObject? laneObject in MyLaneObjects)
        {
            if (laneObject == null || laneObject == excluded || laneObject.ObjectType != LaneObjectType.Collectable_Letter) continue;
            Collectable letter = laneObject.Node.Get<Collectable>()!;
            if (!lettersLeft.Contains(letter.letter)) letter.SetLetter(lettersLeft[Rng.Shared.Range(0, lettersLeft.Count)]);
        }
    }

    /// <summary>Pooled things stay upright while the block turns.</summary>
    public void RotateCollectables() => ForEachPooled(static item => item.Node.Rotation = Quaternion.Identity);

    /// <summary>To be called after the block has moved: pools keep their items in the order of the road.</summary>
    public void FixAllItemPositionsInPool() => ForEachPooled(static item => item.FixItemPosition());

    private void ForEachPooled(Action<PoolItem> action)
    {
        foreach (LaneObject? laneObject in MyLaneObjects)
        {
            if (laneObject == null) continue;
            if (laneObject.GroupParent)
                foreach (LaneObject? child in laneObject.GetChildren()!)
                    if (child != null && child.MyPoolItem is { } own) action(own);
            if (laneObject.MyPoolItem is { } item) action(item);
        }
        if (ExtraCollectables is null) return;
        foreach (PoolItemHandle extra in ExtraCollectables)
            if (Find(extra) is { } item) action(item);
    }

    private static PoolItem? Find(PoolItemHandle handle) => handle.GetItem() is { } item && item.Node != null ? item : null;
}
