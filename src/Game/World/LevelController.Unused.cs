// Nothing in the game calls these yet.
namespace Game;

public sealed partial class LevelController
{
    public void ClearBonusLevel()
    {
        BonusLevel.Active = false;
        for (int i = BonusLevel.ChildCount - 1; i >= 0; i--)
        {
            Node child = BonusLevel.Child(i);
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

    public static Vector3 GetObjectRotation(Lane lane) => Vector3.Zero;
    public static float GetLayerYPos(float y) => GetLayerYPos(GetLayer(y));

    public const int GameSpeedUpDistance = 1800;

    public void TryIncreaseCurrentMaxBlockDifficultyByOneStep()
    {
        if (CurrentMaxBlockDifficulty < BlockDifficulty.VeryHard) GameStateFlags.AddRunStatistic(StatId.CurrentBlockDifficulty, 1);
    }

    public void SetCurrentMaxBlockDifficulty(BlockDifficulty difficulty)
    {
        if (difficulty is > BlockDifficulty.None and < BlockDifficulty.COUNT)
            GameStateFlags.SetRunStatistic(StatId.CurrentBlockDifficulty, (int)difficulty);
    }

    /// <summary>For tools that look at a level without playing it.</summary>
    public void EditorSetInstance() => instance = this;

    /// <summary>The way of this run.</summary>
    public int CurrentRunScore => GameStateFlags.GetRunStatistic(
        RunValues.PlayMode == PlayMode.mission ? StatId.MissionDistanceRan : StatId.FreeRunDistanceRunned);
}
