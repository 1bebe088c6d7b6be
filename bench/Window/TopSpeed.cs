/*
 * Runs 900 frames over a road of 30 blocks and judges the median and the longest working time of
 * the main thread. Run builds the scene, then moves figure and camera, calls Step for the changes
 * of the game, and draws. Step relies on the fields that Run fills first: the coin material, the
 * meshes and the blocks.
 */
namespace WindowBench;

/// <summary>
/// What a run at top speed asks of the engine: a road of merged blocks that come, go and come back with new meshes, 800
/// colliders that come with them, turning coins, a figure, things taken out of pools and made anew, and the runner's questions.
/// </summary>
internal sealed class TopSpeed : IMeasurement
{
    /// <summary>
    /// 30 blocks of 27 children make 810 colliders. In 900 frames 90 blocks are moved, so each
    /// comes back three times.
    /// </summary>
    private const int Blocks = 30, CollidersPerBlock = 27, CoinsPerBlock = 2, Frames = 900, FramesPerBlock = 10;
    private const float BlockLength = 6;
    private const double MostMilliseconds = 1000 / 60.0, MostEver = 1000 / 60.0;
    private static readonly int Turning = Shader.Id("_AnimationElapsed");

    private readonly Node[] blocks = new Node[Blocks];
    private readonly Hit[] hits = new Hit[20];
    private readonly BlockMesh[] meshes = new BlockMesh[4];
    private Material? coin;
    private Node? effect;

    public bool Run()
    {
        using EngineHost host = Shown.Open();
        Scene scene = new();
        // A material of its own lets Step change the turning value without touching the blocks. It
        // must exist before Piece hands it to the coin.
        coin = new Material(DrawnFrame.Current.Defaults.World.Shader) { Name = "Coin" };
        for (int i = 0; i < meshes.Length; i++) meshes[i] = new BlockMesh(corners: 1600);
        Node piece = Piece(new Node("Pieces"));
        for (int i = 0; i < Blocks; i++) blocks[i] = Build(piece, i * BlockLength);
        Node figure = ((Node)ContentStore.Current.Load("resources/Prefabs/Characters/Korvel.prefab", typeof(Node))!).Copy();
        figure.GetBelow<Animator>()!.SetTrigger("Run");

        List<double> worked = [];
        long bytes = 0;
        for (int frame = 0; frame < Frames; frame++)
        {
            // Both readings come before the movement, so Step counts as well as the drawing.
            double before = Shown.Worked();
            long allocated = GC.GetAllocatedBytesForCurrentThread();
            // 0.6 units a frame is one block in ten frames, the same pace at which Step moves
            // blocks ahead.
            figure.LocalPosition += new Vector3(0, 0, BlockLength / FramesPerBlock);
            scene.Camera.Node.LocalPosition += new Vector3(0, 0, BlockLength / FramesPerBlock);
            Step(piece, figure.Position, frame);
            Shown.Draw(() => host.Frame(1 / 60f));
            if (frame < Frames / 3) continue;       // the code is still being compiled
            worked.Add(Shown.Worked() - before);
            bytes += GC.GetAllocatedBytesForCurrentThread() - allocated;
        }
        worked.Sort();
        double middle = worked[worked.Count / 2], most = worked[^1];
        return Measurements.Tell(middle <= MostMilliseconds && most <= MostEver, $"""
            {middle:0.0} ms a frame (at most {MostMilliseconds:0.0}), the longest {most:0.0} ms (at most {MostEver:0.0}), {bytes / worked.Count} bytes a frame
            """);
    }

    private void Step(Node piece, Vector3 runner, int frame)
    {
        coin!.Set(Turning, frame / 60f);
        Vector3 middle = runner + new Vector3(0, 0.85f, 0);
        // Both queries share one buffer and their answers are ignored; only their cost matters.
        Physics.SweepSphere(middle, 0.45f, Vector3.UnitZ, 0.6f, -1, hits);
        Physics.RayAll(middle, Vector3.UnitZ, 50, -1, hits);
        Physics.Line(middle, middle - new Vector3(0, 10, 0), -1, out _);
        // Something flies off, something else comes out of a pool.
        if (effect != null) effect.Remove();
        effect = piece.Copy(runner, Quaternion.Identity);
        // One child in each block switches per frame: frames 0 to 26 turn all 27 off in turn,
        // frames 27 to 53 turn them on again.
        foreach (Node block in blocks) block.Child(frame % CollidersPerBlock).Active = frame / CollidersPerBlock % 2 == 1;
        if (frame % FramesPerBlock != 0) return;
        // Blocks are taken in the order they were built, so this is the rearmost: block 0 jumps
        // from 0 to 180, right behind the one at 174.
        Node last = blocks[frame / FramesPerBlock % Blocks];
        last.LocalPosition += new Vector3(0, 0, Blocks * BlockLength);
        // Thirty moves later the index has shifted by two, so a returning block changes its mesh:
        // block 5 gets 1, then 3.
        last.Get<MeshFilter>()!.Mesh = meshes[frame / FramesPerBlock % meshes.Length].ToMesh();
    }

    private Node Build(Node piece, float z)
    {
        Node block = new("Block") { LocalPosition = new Vector3(0, 0, z) };
        block.Add<MeshFilter>().Mesh = meshes[0].ToMesh();
        block.Add<MeshRenderer>().SharedMaterial = DrawnFrame.Current.Defaults.World;
        for (int i = 0; i < CollidersPerBlock; i++)
        {
            // The first children are coins, which bring their collider from Piece; the others are
            // bare colliders that draw nothing.
            Node thing = i < CoinsPerBlock ? piece.Copy(block) : new Node("Thing", block);
            // Three lanes in turn, 6 / 27 = 0.22 units apart, so the last child at 5.78 still lies
            // within its block.
            thing.LocalPosition = new Vector3((i % 3 - 1) * 2.5f, 0.5f, i * BlockLength / CollidersPerBlock);
            if (i >= CoinsPerBlock) thing.Add<BoxCollider>().Size = new Vector3(2.2f, 1, 0.2f);
        }
        return block;
    }

    /// <summary>A coin with its collider.</summary>
    private Node Piece(Node pool)
    {
        Node node = new("Coin", pool);
        node.Add<MeshFilter>().Mesh = new BlockMesh(corners: 32).ToMesh();
        node.Add<MeshRenderer>().SharedMaterial = coin;
        node.Add<BoxCollider>();
        return node;
    }
}
