/*
 * Walks the content's paths, picks the prefabs in three folders and hands each one that loads to
 * the derived rule, together with its triangles. Paths are compared by exact case.
 */
namespace Game;

/// <summary>A rule about how the templates of a run are drawn.</summary>
public abstract class TemplateFilesRule : IContentCheck
{
    private const string Run = "Prefabs/LaneObjects/", Road = "Prefabs/LaneParts/", Land = "Prefabs/Terrains/";

    public abstract string Code { get; }

    public void Check(ContentCheck check)
    {
        foreach (string path in check.Paths)
            if (path.EndsWith(".prefab", StringComparison.Ordinal) && (path.StartsWith(Run, StringComparison.Ordinal)
                || path.StartsWith(Road, StringComparison.Ordinal) || path.StartsWith(Land, StringComparison.Ordinal))
                && check.Find<Node>(path).Live() is { } template)
                Check(check, path, template, ModelFace.Of(template));
    }

    /// <summary>
    /// Called once for each template. The list is made anew for the call and is empty if the
    /// template draws nothing, so a rule must cope with that.
    /// </summary>
    private protected abstract void Check(ContentCheck check, string path, Node template, List<ModelFace> faces);
}
