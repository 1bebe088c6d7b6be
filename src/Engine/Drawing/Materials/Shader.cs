namespace Engine;

/// <summary>A program of the device, with the blending, culling and depth that it is drawn with.</summary>
public sealed partial class Shader : DeviceResource
{
    private static readonly int ViewPoint = Id("_ViewPoint");

    internal Shader(string vertex, string fragment, RenderState state)
    {
        Vertex = vertex;
        Fragment = fragment;
        State = state;
        Inputs = ShaderText.Inputs(vertex, fragment);
        FollowsBend = Find(ViewPoint) is not null;
        DrawnFrame.Current.Shaders.Add(this);
    }

    /// <summary>Stands for one that cannot be had: the device draws it so that everybody sees it.</summary>
    internal static Shader Broken(string name, BlendMode blend = BlendMode.None) =>
        new("", "", new RenderState(blend, CullMode.Back)) { Name = name };

    internal string Vertex { get; }
    internal string Fragment { get; }
    internal RenderState State { get; }
    internal ShaderInput[] Inputs { get; }

    /// <summary>Draws things elsewhere than where they are: their boxes say little about where they are seen.</summary>
    internal bool FollowsBend { get; }

    internal ShaderInput? Find(int id)
    {
        foreach (ref readonly ShaderInput input in Inputs.AsSpan())
            if (input.Id == id) return input;
        return null;
    }

    private protected override void Destroy()
    {
        base.Destroy();
        DrawnFrame.Current.Shaders.Remove(this);
    }
}
