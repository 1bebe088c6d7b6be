/*
 * Gives drawing tests a running host, a camera and a recording device, built anew for each test
 * because xUnit creates an instance per test. A derived test places things with Paint and Cube,
 * calls Frame and inspects Drawn.
 */
namespace Engine.Tests.Drawing;

/// <summary>A scene with a camera at the origin that looks along z, and a device that notes what is drawn.</summary>
public abstract class DrawingTest : IDisposable
{
    private readonly TestHost host;

    protected DrawingTest()
    {
        Drawn = new DrawnPasses();
        // The host comes before the camera's node, so the node is created in this host's scene.
        host = new TestHost(new HostOptions { Content = new MemorySource(), Graphics = Drawn });
        Camera = new Node("Camera").Add<Camera>();
    }

    private protected DrawnPasses Drawn { get; }
    protected Camera Camera { get; }

    public void Dispose()
    {
        host.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Frame() => host.Frame();

    private protected static Material Paint(string name, BlendMode blend = BlendMode.None, string inputs = "") =>
        new(new Shader(inputs, "", new RenderState(blend, CullMode.Back))) { Name = name };

    /// <summary>A cube one unit wide.</summary>
    protected static MeshRenderer Cube(Vector3 at, Material material, Node? parent = null)
    {
        // Two opposite corners are enough to give the box from -0.5 to 0.5, and one flat triangle
        // gives something to draw, since the device rasterises nothing.
        Mesh mesh = new() { Positions = [new(-0.5f), new(0.5f)] };
        mesh.SetIndices([0, 1, 0]);
        Node node = new("Cube", parent) { LocalPosition = at };
        node.Add<MeshFilter>().Mesh = mesh;
        MeshRenderer renderer = node.Add<MeshRenderer>();
        renderer.SharedMaterial = material;
        return renderer;
    }
}
