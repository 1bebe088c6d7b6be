namespace Game;

// How the road grows ahead of the player and goes away behind him.
public sealed partial class LevelController
{
    public const float MinimumDistanceAvailableDefault = 50;
    public const int PlayerCheckDistanceInterval = 20;
    private const int RecyclingInterval = 21;
    /// <summary>Seconds in which a coin turns once.</summary>
    private const float CoinTurn = 1.075f;

    public JobQueue MyJobQueue { get; set; } = new();
    public byte BlockGenSpeedIncrease { get; set; } = 1;
    public float BlockGenYPosition { get; set; }
    public float MinimumDistanceAvailable { get; set; } = MinimumDistanceAvailableDefault;
    public float zPosForNextBlock { get; set; }
    public float zPosFarActivated { get; set; }
    public int checkPlayerPosDistanceCounter { get; set; }
    public int checkSiteChangeDistanceCounter { get; set; }
    public int checkActivesForPoolingDistanceCounter { get; set; }
    public int speedUpDistanceCounter { get; set; }
    public int nextStartBlockIncreasesSpeedPlayer { get; set; }
    public int forceInstantiateLanePieces { get; set; }
    /// <summary>Removes passed blocks; one for the whole run.</summary>
    internal BlockWindowAdvancer blockWindowAdvancer { get; set; } = new(false);

    protected override void OnFrame()
    {
        double began = Time.Precise;
        TurnCoins();
        if (!InitializeDone) return;
        LookForCurrentBlock();
        ReleasePassedHold();
        float playerZ = MainCharacterController.MyTransform.Position.Z;
        if (checkSiteChangeDistanceCounter >= PlayerCheckDistanceInterval && playerZ > BlockGenerationOnHoldUntil)
        {
            checkSiteChangeDistanceCounter -= PlayerCheckDistanceInterval;
            if (!Settings.Features!.NoTransitionBlocks) CheckSiteChange();
        }
        if (checkPlayerPosDistanceCounter >= PlayerCheckDistanceInterval && playerZ > BlockGenerationOnHoldUntil) CheckPlayerPosition();
        RunJobQueue((float)(Time.Precise - began));
        CheckEnablePathSliceBuilder();
        BlendFog();
    }

    /// <summary>The runner reports each unit that he has come forward; one who waits for the road reports a few at once.</summary>
    public void PlayerMovedForward(int units)
    {
        CheckOutOfBounds(units);
        checkPlayerPosDistanceCounter += units;
        checkSiteChangeDistanceCounter += units;
        checkActivesForPoolingDistanceCounter += units;
        if (checkActivesForPoolingDistanceCounter < RecyclingInterval) return;
        checkActivesForPoolingDistanceCounter = 0;
        if (blockWindowAdvancer.State != BlockWindowAdvancer.Idle || !BlockWindowAdvancer.FirstBlockPassed) return;
        blockWindowAdvancer.State = BlockWindowAdvancer.Queued;
        MyJobQueue.AddJob(blockWindowAdvancer.WithRandomIndex((byte)RandomStream.Update_CheckPlayerPosition), afterCurrent: false);
    }

    /// <summary>Queues the next block and answers its length; 0 when there was none.</summary>
    public int CheckPlayerPosition()
    {
        BlockPromise? queued = NextBlockQueuer.QueueNextBlock(MyJobQueue, (byte)RandomStream.Update_CheckPlayerPosition,
            CurrentSiteTemplate!, MovementDirection.Forward, junctionRoot: null, allowTransition: true);
        int length = (int)(queued?.GetLength() ?? 0);
        checkPlayerPosDistanceCounter -= length;
        siteDistanceTimer -= length;
        return length;
    }

    /// <summary>Counts anew how much road is missing ahead, of which so much is queued already.</summary>
    public void ResetCheckPosDistanceCounter(float queuedAhead)
    {
        checkSiteChangeDistanceCounter = 0;
        checkPlayerPosDistanceCounter = (int)(LayerIds.MinimumBlockGenerationDistance - queuedAhead);
    }

    /// <summary>Begins the search for free lanes when there is road enough for it.</summary>
    public void CheckEnablePathSliceBuilder()
    {
        if (PathSliceBuilder.Instance.Live() is { DelaySeconds: float.PositiveInfinity } builder
            && zPosForNextBlock > builder.MaxDistanceAfterTarget)
            builder.DelaySeconds = 0;
    }

    /// <summary>Queues the start of a road: its first block, and as many more as are kept ahead.</summary>
    internal void QueueFirstBlocks(JobQueue queue, byte randomIndex)
    {
        SiteTemplate site = CurrentSiteTemplate!;
        float length = StartingBlockQueuer.QueueStartingBlock(queue, randomIndex, afterCurrent: false, site, index: 0,
            MovementDirection.Forward, junctionRoot: null, criticalOrder: false)
            ?.GetLength() ?? 0;
        length = BlockGenerator.Fill(queue, randomIndex, site, length, BlockGenerator.FillAfterStart, allowTransition: true);
        ResetCheckPosDistanceCounter(length);
        SetSiteDistanceTimer(CurrentSite, length);
    }

    /// <summary>All coins turn together.</summary>
    private void TurnCoins()
    {
        CoinMaterialAnimationElapsed = (Time.Delta + CoinMaterialAnimationElapsed) % CoinTurn;
        if (CoinMaterial == null || CoinMaterial10x == null) return;
        CoinMaterial.Set(BillboardFlipbook_AnimationElapsedId, CoinMaterialAnimationElapsed);
        CoinMaterial10x.Set(BillboardFlipbook_AnimationElapsedId, CoinMaterialAnimationElapsed);
    }
}
