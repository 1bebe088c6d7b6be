using System.Numerics;

namespace Game.Tests;

internal static class LaunchPad
{
    /// <summary>Puts one on the road ahead of the runner, and takes away all that could stop him on the way there.</summary>
    public static PoolItem Put(Lane lane, float ahead)
    {
        LevelController level = LevelController.instance!;
        float z = level.MainCharacterController.MyTransform.Position.Z + ahead;
        foreach (BlockPromise promise in level.ActiveBlocks)
            foreach (LaneObject? thing in promise.Block.Live()?.MyLaneObjects ?? [])
                if (thing != null) thing.Node.Active = false;
        PoolItem pad = level.DictObjectPools[LaneObjectType.Collectable_SuperHero].Take(activate: true).GetItem()!;
        pad.Node.Position = new Vector3(LevelController.GetLaneXPos(lane, 1), LevelController.GetGroundYPos(), z);
        ThingsParade.PutInPlay(pad, level.GetBlockFromPositionZ(z, false)!, moves: false);
        return pad;
    }
}
