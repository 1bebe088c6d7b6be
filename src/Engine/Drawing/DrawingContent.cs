/*
 * Connects file endings and node words of the content format to the code that turns them into
 * drawing assets and components. Register enters the readers; afterwards the content reader calls
 * back into Show, RendererOf and MaterialAt for nodes, and into ReadShader for shader files.
 */
using System.Text;

namespace Engine;

/// <summary>What drawing brings to the content format: ".png", ".svg", ".mat", ".shader" and the words "mesh" and "material".</summary>
internal static class DrawingContent
{
    public static void Register()
    {
        PictureContent.Register();
        ContentReaders.Add(".mat", MaterialReader.Read);
        ContentReaders.Add(".shader", ReadShader);
        ContentReaders.Add(".glsl", ContentStore.ReadText);
        ContentReaders.AddWord("mesh", static (node, value, file) => Show(node, file.Asset<Mesh>(value)));
        ContentReaders.AddWord("material", static (node, value, file) => RendererOf(node).SharedMaterials =
            value.Kind == DocKind.Array ? [.. value.Items.Select(item => MaterialAt(item, file))] : [MaterialAt(value, file)]);
    }

    /// <summary>Gives a node a mesh, and the default material while it has no other.</summary>
    public static void Show(Node node, Mesh? mesh)
    {
        (node.Get<MeshFilter>().Live() ?? node.Add<MeshFilter>()).Mesh = mesh;
        MeshRenderer renderer = RendererOf(node);
        // Fills only a missing material, so one given by "material" before "mesh" is kept.
        if (renderer.SharedMaterial == null) renderer.SharedMaterial = DrawnFrame.Current.Defaults.World;
    }

    private static MeshRenderer RendererOf(Node node) => node.Get<MeshRenderer>().Live() ?? node.Add<MeshRenderer>();

    /// <summary>
    /// An explicit null stays null, while a value that yields no material gets a broken shader
    /// carrying its text.
    /// </summary>
    private static Material? MaterialAt(Doc value, ContentFile file)
    {
        Material? material = file.Asset<Material>(value);
        return material != null || value.Kind == DocKind.Null ? material : new Material(Shader.Broken(value.ToString()));
    }

    private static Shader ReadShader(ContentFile file)
    {
        // Without a slash LastIndexOf gives -1, so the folder is empty. Includes are sought beside
        // the shader first, then under "builtin/".
        string folder = file.Path[..(file.Path.LastIndexOf('/') + 1)];
        return ShaderText.Parse(file.Name, Encoding.UTF8.GetString(file.Bytes),
            name => Include(file, folder + name) ?? Include(file, "builtin/" + name));
    }

    private static string? Include(ContentFile file, string path) =>
        file.Store.Source.Read(path) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;
}
