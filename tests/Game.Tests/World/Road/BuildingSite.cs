/*
 * Sets up a level for the road tests: the constructor fills the loader's tables and caches with
 * bare template nodes, so that block building finds there what it asks for. Tests add pools and
 * obstacles first, then hand block designs to Build, Promise or Queue. Queue places a promise and
 * puts its work into Jobs; Run works the jobs off, and Promise and Build do both in one go. Pools
 * have to be there before the blocks that draw from them are built, or the places stay empty.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>A level whose blocks are built at once, out of plain templates that are there already.</summary>
internal sealed class BuildingSite : IDisposable
{
    public const Site Town = Site.MiniScene_MiniTown;

    private readonly LoadedConfig game = new(TestHost.Content);

    public BuildingSite()
    {
        (game.Configs.LaneWidth, game.Configs.LayerHeight) = (2.5f, 1.5f);
        game.Loader.SiteTemplates[(int)Town] = new SiteTemplate { site = Town, LanePartMirrorOverrideIndexes = [2, 1, 0] };
        // One slot for each type, indexed by the enum's value. The loop below writes straight into
        // the slots, which works without creating each entry first because they are values, not
        // references.
        game.Loader.laneObjectInfoAsset = new LaneObjectInfoAsset { infos = new LaneObjectInfo[(int)LaneObjectType.COUNT] };
        game.Loader.missionsAsset = new MissionsAsset { Missions = [new Mission()] };
        // Collectables are told by the prefix of their enum name, so a new type is marked here
        // only if its name begins the same way. Other slots keep the default asset type.
        foreach (LaneObjectType type in Enum.GetValues<LaneObjectType>())
            if (type.ToString().StartsWith("Collectable_", StringComparison.Ordinal))
                game.Loader.laneObjectInfoAsset.infos[(int)type].LaneObjectAssetType = LaneObjectAssetType.Collectable;
        Level = new Node("LevelController").Add<LevelController>();
        Level.Level = new Node("Level");
        Level.randGens = [new(1), new(2)];
        Level.BlockPrefab = MakeBlockTemplate();
        // Two separate copies, because tests tell a plain coin from one worth ten by comparing
        // these material objects by reference.
        Level.CoinMaterial = Paint.Copy();
        Level.CoinMaterial10x = Paint.Copy();
        game.Loader.AddPropCached(Town, LaneObjectType.Prop_AntiShadow, Template<Prop>("AntiShadow"));
        // Only ids 0 to 4 have a lane part and a terrain slice; designs must stay within them.
        // Design itself asks for slice 0 throughout.
        for (int id = 0; id < 5; id++)
        {
            game.Loader.AddLanePartCached(Town, id, Template<LaneAsset>("Part" + id));
            game.Loader.AddSiteTerrainCached(Town, id, Template<LaneAsset>("Slice" + id));
        }
    }

    private static Material Paint => (Material)Assets.BuiltIn.Load("builtin/Interface.mat")!;

    public LevelController Level { get; }
    public GeneralConfigsAsset Configs => game.Configs;
    public JobQueue Jobs { get; } = new();

    /// <inheritdoc cref="TestHost.TakeErrors"/>
    public IReadOnlyList<Exception> TakeErrors() => game.TakeErrors();

    /// <summary>
    /// Returns the node, not the component; callers that want the component fetch it with Get.
    /// </summary>
    public static Node Template<T>(string name) where T : Component, new()
    {
        Node node = new(name);
        node.Add<T>();
        return node;
    }

    /// <summary>A node with a small mesh of its own.</summary>
    public static Node Draw(Node node)
    {
        Mesh mesh = new() { Positions = [default, Vector3.UnitX, Vector3.UnitY] };
        mesh.SetIndices([0, 1, 2]);
        node.Add<MeshFilter>().Mesh = mesh;
        node.Add<MeshRenderer>().SharedMaterial = Paint;
        return node;
    }

    /// <summary>An obstacle whose hull is a node of its own.</summary>
    public LaneObject AddObstacle(LaneObjectType type)
    {
        // The returned obstacle is the very object put into the cache, so whatever a test changes
        // on it afterwards changes the template. The hull's box has its centre one unit beside the
        // hull's node, so the two positions can be told apart.
        LaneObject obstacle = Template<LaneObject>(type.ToString()).Get<LaneObject>()!;
        obstacle.ObjectType = type;
        obstacle.CustomShape = true;
        obstacle.MyColliderHolder = new Node("Hull", obstacle.Node);
        obstacle.MyColliderHolder.Add<BoxCollider>().Center = new Vector3(1, 0, 0);
        obstacle.LaneObjectGraphics = new Node("Graphics", obstacle.Node);
        ResLoad.AddLaneObjectCached(Town, type, true, 0, obstacle.Node);
        return obstacle;
    }

    /// <summary>
    /// The template must be in the prefab table before the job runs, since the step is told only
    /// the type and the count. The pool can be looked up only after Run has finished that step.
    /// </summary>
    public ObjectPool AddPool(LaneObjectType type, int items)
    {
        Node template = Template<LaneObject>(type.ToString());
        template.Get<LaneObject>()!.ObjectType = type;
        template.Add<Collectable>().CollectableType = type;
        template.Add<MeshRenderer>();
        game.Loader.DictToCollectablePrefabArray[type] = [template];
        Jobs.AddJob(new PoolSetupStep(type, items, Level.Node, 0, 0), false);
        Run();
        return Level.DictObjectPools[type];
    }

    /// <summary>
    /// One unit of length is 6 units of road: a block of length 2 built at 0 is followed by one at
    /// 12. The new index array is all zeros, which picks slice 0 everywhere, and mirroring is off
    /// so that objects stay on the side they were given.
    /// </summary>
    public static BlockTemplate Design(int length, params BlockInfo.LaneObject[] objects) => new()
    {
        Site = Town, BlockLength = length, TerrainAssetIndexes = new int[length], LaneObjects = objects,
        objectFlags = BlockFlags.DisableMirroring,
    };

    /// <summary>Builds the block at the end of the road.</summary>
    public Block Build(BlockTemplate template) => Promise(template).Block!;

    /// <summary>
    /// Run empties the whole queue, so blocks queued earlier are built here as well.
    /// </summary>
    public BlockPromise Promise(BlockTemplate template)
    {
        BlockPromise promise = Queue(template);
        Run();
        return promise;
    }

    /// <param name="junction">At which the side road to that direction begins.</param>
    public BlockPromise Queue(BlockTemplate template, BlockPromise? junction = null, MovementDirection direction = MovementDirection.Forward)
    {
        // The promise gets its position first, then the job that makes the block, then the steps
        // that furnish it. Nothing is built until Run is called, so several blocks can be queued
        // and then built together.
        BlockPromise promise = new(template) { MyJunctionRoot = junction };
        BlockActivateJob.PlacePromise(promise, direction);
        Level.ActiveBlocks.Add(promise);
        Jobs.AddJob(new BlockInstantiateJob(promise, alternativeRoute: false), false);
        BlockSetupStep.QueueBlockBuild(Jobs, 0, false, promise, direction);
        return promise;
    }

    public void Run()
    {
        // The limit of 1000 rounds turns a job that never finishes into a failed assertion instead
        // of a test that hangs.
        for (int tries = 0; tries < 1000 && !Jobs.IsEmpty; tries++) Jobs.Run(1);
        Assert.True(Jobs.IsEmpty);
    }

    public void Dispose() => game.Dispose();

    private static Node MakeBlockTemplate()
    {
        Node node = new("Block") { Active = false };
        Block block = node.Add<Block>();
        // The holders are children of the block's node, so whatever is put into them moves and
        // turns with the block.
        block.LaneHolder = new Node("Lanes", node);
        block.TerrainHolder = new Node("Terrain", node);
        block.PropsHolder = new Node("Props", node);
        block.LaneObjectsHolder = new Node("Objects", node);
        block.LevelTriggersHolder = new Node("Triggers", node);
        return node;
    }
}
