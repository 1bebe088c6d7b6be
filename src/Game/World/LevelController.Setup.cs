namespace Game;

// What the start of a run puts in order before there is any road.
public sealed partial class LevelController
{
    /// <summary>Has the cameras, the ears and the shadow follow the player's character, which is made if there is none.</summary>
    internal void SetupPlayer()
    {
        if (LayerIds.PlayerTransform == null) InstantiatePlayer(CharacterType.None, AccessoryType.COUNT, asPlayer: true);
        Node player = LayerIds.PlayerTransform!;
        InitializeState = StartStep.PlayerFound;
        if (MainCharacterController == null) MainCharacterController = player.Get<MainCharacterController>()!;
        AudioHandler.Instance!.FollowTarget(player);
        InitializeState = StartStep.EarsFollow;
        RunningCameraDolly.SetTarget(player);
        InitializeState = StartStep.CameraFollows;
        TransitionCameraDolly.Target = player;
        InitializeState = StartStep.TransitionFollows;
        if (Main.instance!.RuntimeStatisticsValues.levelStartType == LevelStartType.TeleportToTargetSite)
        {
            RunningCameraDolly.Node.Position = player.Position;
            InitializeState = StartStep.TransitionPlaced;
            TransitionCameraDolly.Node.Position = player.Position;
        }
        if (MainCharacterController.Shadow.Live() is Node shadow)
        {
            InitializeState = StartStep.ShadowFound;
            shadow.Get<SimpleTargetFollower>()!.Target = player;
            InitializeState = StartStep.ShadowFollows;
            shadow.Get<ShadowController>()!.Target = player;
        }
        InitializeState = StartStep.PlayerFollowed;
        MissionGoal goal = SlowMotionController.CurrentMissionGoal;
        InitializeState = StartStep.GoalKnown;
        CharacterType character = MainCharacterController.currentCharacter;
        MainCharacterController.HandleCharacterAppearance(goal, character,
            DataHandler.instance!.GetCharactersEquippedAccessory(character), applyAccessoryMaterial: false);
    }

    /// <summary>Makes the pools, the lists and the materials of the run, once.</summary>
    internal void InitializeLevelData()
    {
        if (goEffects != null) return;
        goEffects = new Node("effects");
        EffectPools = new ObjectPool?[(int)EffectId.MAX];
        DictObjectPools = new(10);
        ActiveBlocks = new(10);
        PowerupSpawnLimits = new PowerupSpawnLimit[(int)PowerupSpawnGroupType.COUNT];
        SiteBackgroundTextures = new(5);
        TakeBackground(CameraController.instance!);
        SeedRandomStreams();
        blockWindowAdvancer = new BlockWindowAdvancer(false);
        // The run before may have been left in the middle of a change.
        SiteChangeJob.ChangeSiteOngoingCount = 0;
        LevelRestartJob.PausedState1 = false;
        FlashMaterial = FlashMaterial.Copy();
        AnimatorParameterCache.ClearCache();
    }

    /// <summary>The run colours its background as it goes: with a copy, so that the next one begins afresh.</summary>
    private void TakeBackground(CameraController cameras)
    {
        Material background = cameras.mainCamOriginalBgMat!.Copy();
        cameras.runBackground.Child(0).Get<MeshRenderer>()!.SharedMaterial = background;
        if (background.MainTexture.Live() is Texture picture) SiteBackgroundTextures.TryAdd(SharedBackground, picture);
    }
}
