namespace Game;

// Signs at the stunt areas for a player who has run past them.
public sealed partial class LevelController
{
    private const float TipAppearDistance = 70;

    /// <summary>Points to the first stunt area of the block as the player comes near.</summary>
    public void ShowStuntJumpTip(Block? block)
    {
        if (block.Live()?.stuntAreas is { Count: > 0 } areas) Routines.Shared.Run(StuntJumpTipHandler(areas));
    }

    private IEnumerator<Wait> StuntJumpTipHandler(List<LaneAsset> areas)
    {
        GameLog.Write(this, GameLogLevel.DLevel2, "StuntJumpTipHandler start");
        BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync("Prefabs/Misc/Stunt_Jump_Tip", ".prefab", bundleIndex: 0, 1);
        while (!load.IsDone) yield return Wait.NextFrame;
        // The block may have gone meanwhile.
        Node? tip = null;
        if (load.AssetTransform.Live() is { } template && areas.Find(static area => area != null).Live() is { } first)
        {
            tip = template.Copy();
            tip.Position = first.Node.Get<BoxCollider>()!.Bounds.Max;
            tip.Active = false;
        }
        while (tip != null)
        {
            yield return Wait.NextFrame;
            float ahead = tip.Position.Z - MainCharacterController.ActiveController.MyTransform.Position.Z;
            if (ahead < 0 || MainCharacterController.BasicRunner.StuntInProgress)
            {
                Tools.Destroy(tip);
                break;
            }
            if (tip.Active || ahead > TipAppearDistance) continue;
            tip.Active = true;
            tip.Get<Animator>()!.SetTrigger("Appear");
        }
        GameLog.Write(this, GameLogLevel.DLevel2, "StuntJumpTipHandler end");
    }
}
