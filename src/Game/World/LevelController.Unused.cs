// Nothing in the game calls these yet.
namespace Game;

public sealed partial class LevelController
{
    public const int GameSpeedUpDistance = 1800;

    /// <summary>How much each step of the last band's score moves the arrow towards the area's beginning.</summary>
    private const float ArrowPlaceOfScore = 0.6f;

    /// <summary>How far the player has come in this run.</summary>
    public int CurrentRunScore => GameStateFlags.GetRunStatistic(
        RunValues.PlayMode == PlayMode.mission ? StatId.MissionDistanceRan : StatId.FreeRunDistanceRunned);

    /// <summary>
    /// A stored value outside 0 to COUNT - 1 is answered as None, so callers never get an undefined
    /// difficulty.
    /// </summary>
    public BlockDifficulty CurrentMaxBlockDifficulty =>
        GameStateFlags.GetRunStatistic(StatId.CurrentBlockDifficulty) is >= 0 and < (int)BlockDifficulty.COUNT and var difficulty
            ? (BlockDifficulty)difficulty : BlockDifficulty.None;

    /// <summary>
    /// None and COUNT are ignored and leave the statistic as it was, so this can't be used to clear
    /// it.
    /// </summary>
    public void SetCurrentMaxBlockDifficulty(BlockDifficulty difficulty)
    {
        if (difficulty is > BlockDifficulty.None and < BlockDifficulty.COUNT)
            GameStateFlags.SetRunStatistic(StatId.CurrentBlockDifficulty, (int)difficulty);
    }

    public void TryIncreaseCurrentMaxBlockDifficultyByOneStep()
    {
        // VeryHard is the ceiling: from there on nothing is added.
        if (CurrentMaxBlockDifficulty < BlockDifficulty.VeryHard) GameStateFlags.AddRunStatistic(StatId.CurrentBlockDifficulty, 1);
    }

    /// <summary>
    /// Snaps a height to its layer: finds the layer for y, then answers that layer's own height.
    /// </summary>
    public static float GetLayerYPos(float y) => GetLayerYPos(GetLayer(y));

    public static Vector3 GetObjectRotation(Lane lane) => Vector3.Zero;

    public void ClearBonusLevel()
    {
        BonusLevel.Active = false;
        // Counts down, so that a child leaving the list doesn't shift the index of those still to
        // come.
        for (int i = BonusLevel.ChildCount - 1; i >= 0; i--)
        {
            Node child = BonusLevel.Child(i);
            // Must come before the destruction, while the block can still hand back its
            // collectables.
            child.Get<Block>().Live()?.ReturnCollectablesToPool(keep: false);
            Tools.Destroy(child);
        }
        BonusLevel.LocalPosition = Vector3.Zero;
        BonusLevel.LocalRotation = Quaternion.Identity;
    }

    /// <summary>Marks on each stunt area of the block where a stunt scores most.</summary>
    public void AddArrowsToStuntLanes(Block? block)
    {
        if (block.Live()?.stuntAreas is { Count: > 0 } areas) Routines.Shared.Run(PutArrows(areas));
    }

    private IEnumerator<Wait> PutArrows(List<LaneAsset> areas)
    {
        BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync("Prefabs/Misc/Stunt_Jump_Arrow", ".prefab", bundleIndex: 0, 1);
        while (!load.IsDone) yield return Wait.NextFrame;
        // Checked only after the wait, because the run or the panel may have changed during
        // loading. Without any threshold there is no last band to measure.
        if (RunEnding || load.AssetTransform.Live() is not { } template
            || GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_GamePlay) == false
            || energyController.gameplayCanvas.Live()?.stuntThresholds is not [.., var last]) yield break;
        // A wider last band brings the arrow nearer the beginning: a width of 0.5 gives 1 - 0.6 *
        // 0.5 = 0.7, so in an area from Z 10 to 20 it stands at 17. A width of 0 gives the far
        // end.
        float place = 1 - ArrowPlaceOfScore * (last.scoreMultEnd - last.scoreMultStart);
        foreach (LaneAsset area in areas)
        {
            // Areas may have gone during loading; one with a TempObject below it, even an inactive
            // one, gets no arrow.
            if (area == null || area.Node.GetBelow<TempObject>(inactive: true) != null) continue;
            BoxCollider box = area.Node.Get<BoxCollider>()!;
            Bounds bounds = box.Bounds;
            template.Copy(area.Node).Position =
                new Vector3(box.Node.Position.X, bounds.Max.Y, bounds.Min.Z + place * (bounds.Max.Z - bounds.Min.Z));
        }
    }

    /// <summary>For tools that look at a level without playing it.</summary>
    public void EditorSetInstance() => instance = this;
}
