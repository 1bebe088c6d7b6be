/*
 * Builds a level from two templates made by hand, so that a test can lay its own ways between the
 * two sites and watch the road grow. The host starts in a property initializer, before the
 * constructor body, which stores the templates in ResLoad, makes the first site current and queues
 * the first blocks. From then on RunTo moves the player step by step, while Road and CheckRoad
 * look at the blocks that the level holds at that moment. Dispose ends the host.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>A level with two sites of empty blocks, through which a test moves the player.</summary>
internal sealed class TestRoad : IDisposable
{
    public const Site Here = Site.MiniScene_MiniTown, There = Site.MiniScene_SweetTown;

    /// <summary>
    /// One shared instance fills the three lanes of each piece, so a change to it would show in the
    /// whole road.
    /// </summary>
    private static readonly LanePart Nothing = new() { AssetIndex = -1 };

    public TestRoad(params BlockTemplate[] ways)
    {
        Level = Host.OpenStillLevel();
        Level.SetupPlayer();
        Level.InitializeLevelData();
        Level.MainCharacterController.EnableCharacter();
        Level.MainCharacterController.DisableAllControllers();
        Level.BlockPrefab = ResLoad.LoadNeededAsset<Node>("Prefabs/Block", ".prefab", 0)!;
        Level.MyMeshCombiner = Level.Node.Add<MeshCombinerTamo>();
        Level.unlockedSitesFlag = SiteMask.MiniTown | SiteMask.SweetTown;
        // The templates must be stored before the calls below, because SiteOf reads them back from
        // ResLoad.
        foreach (Site site in new[] { Here, There }) ResLoad.instance!.SiteTemplates[(int)site] = MakeSite(site, ways);
        Level.ChangeCurrentSiteTemplate(SiteOf(Here));
        Level.ChangeFogSiteTemplate(SiteOf(Here), Here);
        Level.SiteTemplateForFog = SiteOf(Here);
        Level.QueueFirstBlocks(Level.MyJobQueue, 0);
        Player.Position = Vector3.Zero;
        Level.InitializeState = 10000;
    }

    public TestHost Host { get; } = Program.StartInMenu();
    public LevelController Level { get; }
    public Node Player => Level.MainCharacterController.MyTransform;
    public float Z => Player.Position.Z;

    public static SiteTemplate SiteOf(Site site) => ResLoad.instance!.SiteTemplates[(int)site]!;

    /// <summary>
    /// The number of pieces gives the block length, the count of lane pieces and the count of
    /// terrain indexes, so the three agree: a Plug of 6 gets six pieces of three empty lanes and
    /// six indexes of -1.
    /// </summary>
    public static BlockTemplate Block(BlockType type, int pieces, Site from, Site to = Site.None, bool endOfRoad = false) => new()
    {
        UsedInGame = true, Site = from, BlockType = type, BlockLength = pieces, TargetSite = to, EndOfRoad = endOfRoad,
        LanePieces = [.. Enumerable.Repeat(new LanePiece { LaneParts = [Nothing, Nothing, Nothing] }, pieces)],
        TerrainAssetIndexes = [.. Enumerable.Repeat(-1, pieces)],
    };

    /// <summary>Runs and looks at each step whether the road is as it should be.</summary>
    public void RunTo(float z, Action? atEachStep = null)
    {
        // Steps are whole units, so he may end beyond the goal: from 0 towards 2.5 he makes three
        // steps and stands at 3.
        while (Z < z)
        {
            Player.Position += Vector3.UnitZ;
            Level.PlayerMovedForward(1);
            Host.Frame(1 / 60f);
            atEachStep?.Invoke();
        }
    }

    /// <summary>The main road, as far as it stands or will stand. The junction that the player came by lies across it.</summary>
    public List<BlockPromise> Road => Level.ActiveBlocks.FindAll(block => !block.IsOnSideRoad
        && (block.Block == null || block.Block.MyStatus <= BlockStatus.Active && block.Block.Node.Forward.Z > 0.99f));

    /// <summary>Each block begins where the one before ends, from the player to far ahead of him.</summary>
    public void CheckRoad()
    {
        // Road builds a new list at each read, so it is taken once and the checks below see the
        // same blocks.
        List<BlockPromise> road = Road;
        Assert.InRange(Z, road[0].Position.Z, float.MaxValue);
        for (int i = 1; i < road.Count; i++) Assert.Equal(road[i - 1].EndZ, road[i].Position.Z, 0.01f);
        Assert.All(road, block => Assert.Equal(0, block.Position.X, 0.01f));
        Assert.InRange(Level.LastActiveBlockPosZ - Z, LevelController.MinimumDistanceAvailableDefault, float.MaxValue);
    }

    public void Dispose() => Host.Dispose();

    private static SiteTemplate MakeSite(Site site, BlockTemplate[] ways)
    {
        SiteTemplate template = new()
        {
            site = site, BlockOffsetAfterJunction = new Vector3(9, 0, 9),
            LevelBlockInfo = new BlockInfo
            {
                Blocks = [Block(BlockType.StartingBlock, 4, site), Block(BlockType.StartingBlock, 2, site),
                    Block(BlockType.Default, 4, site), Block(BlockType.Corridor, 5, site), Block(BlockType.Plug, 6, site)],
            },
            TransitionBlocks = new BlockInfo { Blocks = Array.FindAll(ways, way => way.Site == site) },
        };
        // The indexes are built last, when both block lists are in place.
        template.BuildBlockIndexes();
        return template;
    }
}
