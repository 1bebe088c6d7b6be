namespace Game;

// Which block comes next. Every draw uses one of the level's generators, so that a seed gives the same road again.
public sealed partial class SiteTemplate
{
    private const int Refills = 5;

    public PredefinedBlocksUse predefinedBlocksUsed { get; set; }
    public int AvailableBlockCount => available.Count;

    /// <summary>The mission whose blocks the run may be made of.</summary>
    private static Mission? PlayedMission =>
        Main.instance.Live()?.RuntimeStatisticsValues is { PlayMode: PlayMode.mission } run
            ? MissionsAsset.Find(run.CurrentMissionIndex) : null;

    public void ClearAvailableBlocks() => available.Clear();

    /// <summary>Forgets which blocks are mirrored. Each use turns one round, and a new run begins afresh.</summary>
    public void ResetMirroring()
    {
        foreach (BlockTemplate block in LevelBlockInfo.Blocks) block.Mirrored = false;
        if (TransitionBlocks == null) return;
        foreach (BlockTemplate block in TransitionBlocks.Blocks) block.Mirrored = false;
    }

    public void ResetDifficultyAllowance()
    {
        Array.Fill(allowance, (byte)200);
        allowance[(int)BlockDifficulty.None] = byte.MaxValue;
    }

    /// <param name="noFallback">The list may stay empty.</param>
    public void RebuildAvailableBlocks(byte generator, bool noFallback)
    {
        ResetDifficultyAllowance();
        available.Clear();
        if (PlayedMission is not { completion: 0 } mission || !AddPredefined(mission, generator))
        {
            AddRegular(generator);
            ShuffleBlockList(available, generator);
            int limit = ResLoad.instance!.generalConfigsAsset.siteValues.maxBlocksInAvailableList;
            if (limit > 0 && available.Count > limit) available.RemoveRange(limit, available.Count - limit);
        }
        if (available.Count > 0) CreateEffectPools(generator);
        else if (!noFallback && AllLevelBlockIndexes.Count > 0)
            available.Add(AllLevelBlockIndexes[Draw(0, AllLevelBlockIndexes.Count - 1, generator)]);
    }

    public static void ShuffleBlockList(List<short> blocks, byte generator)
    {
        for (int i = 0; i < blocks.Count; i++)
        {
            int other = i + Draw(0, blocks.Count - 1 - i, generator);
            (blocks[i], blocks[other]) = (blocks[other], blocks[i]);
        }
    }

    public void CreateEffectPools(byte generator)
    {
        LevelController level = LevelController.instance!;
        foreach (EffectForPooling needed in UsedEffects)
            level.CreateEffectPool(needed.Effect, needed.NeededPoolSize, level.goEffects, (short)needed.NeededPoolSize)
                .WithRandomIndex(generator);
    }

    /// <summary>Takes a block that fits the speed out of the list. None when the site has no blocks.</summary>
    public BlockTemplate? GetNextBlock(byte generator, byte speedStep)
    {
        Mission? mission = SlowMotionController.CurrentMission;
        if (available.Count == 0)
        {
            if (predefinedBlocksUsed == PredefinedBlocksUse.Yes && mission is not null
                && (mission.completion > 0 || (mission.Flags & MissionFlags.DontLoopPredefinedBlocks) != 0))
                predefinedBlocksUsed = PredefinedBlocksUse.StoppedUsing;
            RebuildAvailableBlocks(generator, noFallback: false);
        }
        if (predefinedBlocksUsed == PredefinedBlocksUse.Yes && PlayedMission is { PredefinedBlocks.Length: > 0 } && available.Count > 0)
            return Take(place: 0, "predefined ");
        for (int pass = 0; pass < Refills; pass++)
        {
            int fitting = available.FindLastIndex(block => Block(block).FitsSpeed(speedStep));
            if (fitting >= 0) return Take(fitting, "random ");
            RebuildAvailableBlocks(generator, noFallback: false);
        }
        return available.Count > 0 ? Take(place: 0, "random ") : null;
    }

    /// <summary>A block for a beginning: the first one opens the site, the second stands before junctions.</summary>
    public BlockTemplate? GetStartingBlock(int index)
    {
        if (StartingBlockIndexes.Count == 0) return null;
        BlockTemplate block = LevelBlockInfo.Blocks[StartingBlockIndexes[index < StartingBlockIndexes.Count ? index : 0]];
        block.DontPool = true;
        return block;
    }

    /// <summary>A block out of those of the transition set that leads to nowhere but the target sites.</summary>
    public BlockTemplate? PickTransitionBlock(byte generator, List<byte> indexes, SiteMask targets)
    {
        if (indexes.Count == 0) return null;
        int start = Draw(0, indexes.Count - 1, generator);
        for (int i = 0; i < indexes.Count; i++)
        {
            BlockTemplate block = TransitionBlocks!.Blocks[indexes[(start + i) % indexes.Count]];
            if (LayerIds.IsSiteInMask(block.TargetSite, targets)
                && (block.TargetSite2 == Site.None || LayerIds.IsSiteInMask(block.TargetSite2, targets)))
                return block;
        }
        return null;
    }

    private static int Draw(int from, int to, byte generator) => LevelController.RandomInt(from, to, (RandomStream)generator);

    private BlockTemplate Block(short index) => index >= 0 ? LevelBlockInfo.Blocks[index] : TransitionBlocks!.Blocks[~index];

    private BlockTemplate Take(int place, string kind)
    {
        BlockTemplate block = Block(available[place]);
        available.RemoveAt(place);
        if (GameLog.IsLevelOn(GameLogLevel.DLevel3)) GameLog.Write(this, GameLogLevel.DLevel3,
            "GetNextBlock " + kind + block.BlockIdentifier);
        return block;
    }

    /// <summary>Adds each block twice, so that it comes as drawn and mirrored.</summary>
    private void AddRegular(byte generator)
    {
        // Whom the player chases would run on the water, and through the wall in the middle.
        bool staysOnGround = SlowMotionController.CurrentMission is { IsChase: true };
        foreach (byte index in AllLevelBlockIndexes)
        {
            BlockTemplate block = LevelBlockInfo.Blocks[index];
            if (allowance[(int)block.BlockDifficulty] == 0 || staysOnGround && block.IsWallRun) continue;
            allowance[(int)block.BlockDifficulty]--;
            available.Add(index);
            available.Add(index);
            block.Mirrored = Draw(0, 1, generator) == 0;
        }
    }

    /// <summary>Adds the mission's blocks that belong to this site, in its order. False when it leaves the choice to chance.</summary>
    private bool AddPredefined(Mission mission, byte generator)
    {
        bool isUsed = predefinedBlocksUsed == PredefinedBlocksUse.Yes;
        GameLog.Write(this, GameLogLevel.DLevel2, (isUsed ? "using predefined blocks for site " : "using random blocks for site ") + site);
        if (!isUsed || mission.PredefinedBlocks.Length == 0) return false;
        foreach (BlockIdentifier wanted in mission.PredefinedBlocks)
        {
            if (Find(LevelBlockInfo, wanted) is >= 0 and var level) Add(level, "level");
            else if (TransitionBlocks != null && Find(TransitionBlocks, wanted) is >= 0 and var transition) Add(~transition, "transition");

            void Add(int index, string set)
            {
                available.Add((short)index);
                Block((short)index).Mirrored = Draw(0, 1, generator) == 0;
                GameLog.Write(this, GameLogLevel.DLevel4, "found predefined " + wanted + " from " + set + " blocks");
            }
        }
        return true;
    }

    private static int Find(BlockInfo set, BlockIdentifier wanted) =>
        Array.FindIndex(set.Blocks, block => block.BlockIdentifier == wanted);
}
