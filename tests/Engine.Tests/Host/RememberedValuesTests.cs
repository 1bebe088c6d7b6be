/*
 * Compares remembered places, colliders, layouts and drawn meshes with freshly worked out ones
 * while random changes pile up. A test hands Try a table of changes and a check; Try applies the
 * changes to picked nodes and calls the check now and then. One host serves all runs of a test,
 * and each run shows an empty scene and seeds random anew. Changes and checks share the list
 * nodes, so a change that creates a node has to add it there.
 */
using Engine.Tests.Drawing;

namespace Engine.Tests.Host;

/// <summary>
/// Places, sizes and pictures are remembered until something changes. Whatever changes, in whatever order, they have to
/// be what working everything out anew gives.
/// </summary>
public sealed class RememberedValuesTests : IDisposable
{
    private const int Runs = 100, Steps = 150, Most = 10;

    private readonly DrawnPasses drawn = new();
    private readonly TestHost host;
    private readonly Camera camera;
    private readonly List<Node> nodes = [];
    private Random random = new(0);

    public RememberedValuesTests()
    {
        host = new TestHost(new HostOptions { Content = new MemorySource(), Graphics = drawn });
        // Persistent, because each run shows another scene, which would take the camera away.
        camera = new Node("Camera") { Persistent = true }.Add<Camera>();
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Places_and_colliders_follow_every_change_above_them()
    {
        // Scales lie between 1 and 2, and turns are quarter turns about y, which only swap or flip
        // x and z, so uneven scales do not shear what hangs below.
        Action<Node, Node>[] changes =
        [
            Add, Copy, Hang, Switch, static (node, _) => node.RemoveNow(),
            (node, _) => node.LocalPosition = Any3(9), (node, _) => node.Position = Any3(9),
            (node, _) => node.LocalScale = Any3(1) + Vector3.One, (node, _) => node.LocalEuler = new Vector3(0, random.Next(4) * 90, 0),
            (node, _) => node.Add<BoxCollider>().Size = Any3(1), static (node, _) => node.Get<BoxCollider>().Live()?.RemoveNow(),
        ];
        Collider?[] found = new Collider?[100];
        Try(changes, () =>
        {
            List<BoxCollider> colliders = [];
            foreach (Node node in nodes)
            {
                // Works from the node up to its root. Row vectors call for scale, then rotation,
                // then translation, and for the child's matrix to the left of its parent's. One
                // inactive ancestor is enough to make the node inactive.
                Matrix4x4 place = Matrix4x4.Identity;
                bool active = true;
                for (Node? n = node; n != null; n = n.Parent)
                {
                    Matrix4x4 own = Matrix4x4.CreateScale(n.LocalScale) * Matrix4x4.CreateFromQuaternion(n.LocalRotation);
                    own.Translation = n.LocalPosition;
                    place *= own;
                    active &= n.Active;
                }
                Assert.Equal(active, node.ActiveInTree);
                Near(place.Translation, node.Position);
                Near(Vector3.Transform(Vector3.One, place), node.PointToWorld(Vector3.One));
                node.GetAllBelow(colliders);
            }
            foreach (BoxCollider collider in colliders)
                Assert.Contains(collider, found[..Physics.OverlapSphere(collider.Node.Position, 0.001f, -1, found)]);
            // Finding each listed collider does not show that stale ones are gone; the count does.
            // Distinct is needed because a collider is listed again for each node above it.
            Assert.Equal(colliders.Distinct().Count(), Physics.OverlapBox(Vector3.Zero, new Vector3(900), -1, found));
        });
    }

    [Fact]
    public void Layouts_and_canvases_follow_every_change_in_them()
    {
        // Some changes lie outside the tree of a canvas: the camera moves back by up to 1500 and
        // the screen becomes 720, 810 or 900 wide. Orders are -1, 0 or 1.
        Action<Node, Node>[] changes =
        [
            AddRect, Copy, Hang, Switch, static (node, _) => node.RemoveNow(), (node, _) => node.SiblingIndex = random.Next(4),
            OnRect(rect => rect.SizeDelta = Any2(300)), OnRect(rect => rect.Pivot = Any2(1)),
            OnRect(rect => rect.AnchoredPosition = Any2(90)),
            Turn<RowLayout>(row => row.ControlsSize = random.Next(2) == 0), Turn<GridLayout>(grid => grid.Cell = Any2(50)),
            Turn<SizeFitter>(fitter => fitter.FitsHeight = fitter.FitsWidth = true), Turn<LayoutItem>(item => item.Preferred = Any2(90)),
            Turn<UiText>(text => text.Text = new string('x', random.Next(30))), Turn<Image>(image => image.Color = new Color(Any(1), 1, 1)),
            Turn<CanvasGroup>(group => group.Alpha = Any(1)), Turn<RectMask>(static _ => { }),
            Turn<Canvas>(canvas => (canvas.Order, canvas.Mode) = (random.Next(-1, 2), (CanvasMode)random.Next(3))),
            (_, _) => camera.Node.Position = new Vector3(0, 0, -500 * Any(3)), (_, _) => Screen.SetSize(720 + random.Next(3) * 90, 1280),
        ];
        Try(changes, () =>
        {
            host.Frame();
            // The first frame may rest on remembered values. Marking the rects and canvases as
            // changed makes the second work them out again, so a difference means that some change
            // went unnoticed.
            string[] before = Describe();
            foreach (Node node in nodes) UiRect.Of(node).Live()?.Changed();
            foreach (Canvas canvas in InterfaceTurns.Current.Canvases) canvas.Touch();
            host.Frame();
            Assert.Equal(before, Describe());
        });
    }

    /// <summary>Makes changes at random, and looks now and then whether everything is right.</summary>
    private void Try(Action<Node, Node>[] changes, Action check)
    {
        for (int run = 0; run < Runs; run++)
        {
            // The number of the run is the seed, so a run draws the same numbers each time.
            random = new Random(run);
            Scenes.Show(new SceneAsset());
            for (int step = 0; step < Steps; step++)
            {
                nodes.RemoveAll(static node => node == null);
                if (nodes.Count == 0) nodes.Add(new Node("top"));
                changes[random.Next(changes.Length)](Pick(), Pick());
                nodes.RemoveAll(static node => node == null);
                // What was read is remembered from now on.
                if (nodes.Count > 0) _ = Pick().Position;
                // About one step in four is checked, so several changes can pile up between two
                // checks.
                if (random.Next(4) == 0) check();
            }
        }
    }

    /// <summary>
    /// Gives places and sizes, then the clips and corners of what was drawn, in whole units. The
    /// cast throws for a mesh that is no StreamMesh, so a test that uses this may draw nothing
    /// else.
    /// </summary>
    private string[] Describe() =>
    [
        .. nodes.Select(static node =>
            node.Path + Round(node.Position) + (UiRect.Of(node).Live() is UiRect rect ? Round(new Vector3(rect.Size, 0)) : "")),
        .. drawn.Passes.SelectMany(pass => pass.Items).Select(static item => Round(new Vector3(item.Clip.Min, item.Clip.Width))
            + string.Concat(((StreamMesh)item.Mesh).Vertices.ToArray().Select(static corner => Round(corner.Position) + corner.Color))),
    ];

    private Node Pick() => nodes[random.Next(nodes.Count)];
    private float Any(float most) => random.NextSingle() * most;
    private Vector2 Any2(float most) => new(Any(most), Any(most));
    private Vector3 Any3(float most) => new(Any(most), Any(most), Any(most));

    private void Add(Node node, Node other)
    {
        if (nodes.Count < Most) nodes.Add(new Node("node", node));
    }

    private void AddRect(Node node, Node other)
    {
        // Add does nothing when the list is full, and the last line would then give a rect to a
        // node that was there before.
        if (nodes.Count >= Most) return;
        Add(node, other);
        nodes[^1].Add<UiRect>();
    }

    private void Copy(Node node, Node other)
    {
        // A node with children is not copied, since the copies of its children would be missing
        // from nodes.
        if (node.ChildCount == 0 && nodes.Count < Most) nodes.Add(node.Copy(other));
    }

    private static void Hang(Node node, Node other)
    {
        // Hanging a node below its own descendant would close a ring.
        if (!other.IsWithin(node)) node.SetParent(other);
    }

    private static void Switch(Node node, Node other) => node.Active = !node.Active;

    /// <summary>
    /// The operator ?? looks at the reference and uses no overloaded ==, so Live has to turn a
    /// removed rect into null first.
    /// </summary>
    private static Action<Node, Node> OnRect(Action<UiRect> change) =>
        (node, _) => change(UiRect.Of(node).Live() ?? node.Add<UiRect>());

    /// <summary>Adds a component, changes it, switches it or takes it away.</summary>
    private Action<Node, Node> Turn<T>(Action<T> change) where T : Component, new() => (node, _) =>
    {
        // A missing part is added and changed. One that is there is removed, switched or changed,
        // each a third of the time: 1/3, then twice 2/3 times 1/2.
        T? part = node.Get<T>();
        if (part == null) change(node.Add<T>());
        else if (random.Next(3) == 0) part.RemoveNow();
        else if (random.Next(2) == 0) part.Enabled = !part.Enabled;
        else change(part);
    };

    private static string Round(Vector3 v) => string.Create(CultureInfo.InvariantCulture, $" {v.X:0},{v.Y:0},{v.Z:0}");

    /// <summary>
    /// The tolerance grows with the distance from the origin, as float errors do: it is 0.1 for a
    /// place 99 away.
    /// </summary>
    private static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f * (1 + expected.Length()), "expected " + expected + ", got " + actual);
}
