namespace Engine.Tests.Scene;

/// <summary>Whatever callbacks do to the tree around them, every component gets its own calls in their order.</summary>
public sealed class LifeTests
{
    /// <summary>
    /// Most limits the list of nodes to choose from, and Deepest limits how far changes made inside
    /// callbacks can nest.
    /// </summary>
    private const int Runs = 300, Frames = 60, Most = 30, Deepest = 4;

    /// <summary>
    /// Static, because the engine creates the Life components itself and they need to reach this
    /// state. Each run replaces the random numbers and both lists.
    /// </summary>
    private static Random random = new(0);
    private static List<Node> nodes = [];
    private static List<Life> all = [];
    private static int depth;

    /// <summary>
    /// Entries listed twice are picked twice as often. The conditions keep the tree within bounds:
    /// copying stops at the node limit or at three children, and a node is not moved below itself.
    /// </summary>
    private static readonly Action<Node, Node>[] Changes =
    [
        static (node, _) => Add(node), static (node, _) => Add(node),
        static (node, other) => { if (nodes.Count < Most && node.ChildCount < 3) nodes.Add(node.Copy(other)); },
        static (node, _) => node.RemoveNow(), static (node, _) => node.Remove(), static (node, _) => node.Remove(0.1f),
        static (node, _) => node.Active = !node.Active, static (node, _) => node.Active = !node.Active,
        static (node, other) => { if (!other.IsWithin(node)) node.SetParent(other); },
        static (node, _) => node.SetParent(null), static (node, _) => node.Persistent = random.Next(4) == 0,
        static (node, _) => node.Add<Life>(), static (node, _) => node.Get<Life>().Live()?.RemoveNow(),
        static (node, _) => { if (node.Get<Life>().Live() is { } life) life.Enabled = !life.Enabled; },
        static (node, _) => node.Get<Life>().Live()?.Delay(nameof(Life.Later), 0.05f),
        static (node, _) => { if (node.Get<Life>().Live() is { } life) life.Run(life.Steps()); },
        static (_, _) => { if (random.Next(5) == 0) Scenes.Show(new SceneAsset()); },
    ];

    private sealed class Life : Component
    {
        private int frame, late;

        public bool IsCreated { get; private set; }
        public bool IsOn { get; private set; }
        public bool IsStarted { get; private set; }
        public bool IsDestroyed { get; private set; }

        public void Later() => Act(!IsDestroyed);

        public IEnumerator<Wait> Steps()
        {
            for (int i = 0; i < 5; i++)
            {
                Act(!IsDestroyed);
                yield return Wait.NextFrame;
            }
        }

        protected override void OnCreate()
        {
            all.Add(this);
            // The argument is evaluated before Act runs, so the old state is checked and the new
            // one set before a nested change can cause further callbacks. The other callbacks work
            // the same way.
            Act(!IsCreated && !IsOn && (IsCreated = true));
        }

        protected override void OnEnable() => Act(IsCreated && !IsOn && !IsDestroyed && Enabled && Node.ActiveInTree && (IsOn = true));
        protected override void OnDisable() => Act(IsOn && !IsDestroyed && !(IsOn = false));
        protected override void OnStart() => Act(IsOn && !IsStarted && (IsStarted = true));
        /// <summary>
        /// The left side is read before the assignment, so a second call in the same frame compares
        /// equal and fails.
        /// </summary>
        protected override void OnFrame() => Act(IsOn && IsStarted && frame != (frame = Time.FrameCount));
        protected override void OnLate() => Act(IsOn && IsStarted && late != (late = Time.FrameCount));
        /// <summary>
        /// A component that is still on may not be destroyed; OnDisable has to come first.
        /// </summary>
        protected override void OnDestroy() => Act(!IsOn && !IsDestroyed && (IsDestroyed = true));

        /// <summary>
        /// Checks the caller's condition, then makes a random change from inside the callback in
        /// about one of four cases.
        /// </summary>
        private static void Act(bool isRight)
        {
            Assert.True(isRight);
            if (depth == Deepest || random.Next(4) > 0) return;
            depth++;
            Change();
            depth--;
        }
    }

    [Fact]
    public void Every_component_gets_its_calls_in_their_order_whatever_they_do()
    {
        // The run number is the seed, so a failing run can be repeated with the same random
        // numbers.
        for (int run = 0; run < Runs; run++)
        {
            (random, nodes, all) = (new Random(run), [], []);
            TestHost host = new();
            for (int frame = 0; frame < Frames; frame++)
            {
                Change();
                Change();
                host.Frame();
                // Once the frame is over, the callbacks received must agree with the actual state.
                // Removed components compare equal to null and are skipped.
                foreach (Life life in all)
                    if (life != null) Assert.Equal(life.Enabled && life.Node.ActiveInTree, life.IsOn);
            }
            // Disposed before the check, because the components still alive have to be destroyed
            // by it.
            host.Dispose();
            Assert.All(all, static life => Assert.True(life.IsDestroyed));
        }
    }

    private static void Change()
    {
        // Removed nodes compare equal to null and must go before the choice. The two nodes chosen
        // below may be the same one.
        nodes.RemoveAll(static node => node == null);
        if (nodes.Count == 0) Add(null);
        else Changes[random.Next(Changes.Length)](nodes[random.Next(nodes.Count)], nodes[random.Next(nodes.Count)]);
    }

    private static void Add(Node? parent)
    {
        if (nodes.Count == Most) return;
        Node node = new("node", parent);
        // Listed before the component is added, so that changes made by its callbacks can already
        // pick this node.
        nodes.Add(node);
        node.Add<Life>();
    }
}
