using Game;

namespace Desktop;

/// <summary>What the files of a sheet have to show, each kind in its own way.</summary>
internal sealed class SheetCells
{
    private const int Moments = 8;

    private readonly List<SheetCell> all = [];
    private readonly ContentStore store = ContentStore.Current;
    private readonly string[] paths;
    private readonly Vector2 angles;

    /// <param name="angles">From where templates are looked at.</param>
    /// <param name="block">A pattern for the names of the blocks to show.</param>
    public SheetCells(string[] paths, Vector2 angles, string block)
    {
        (this.paths, this.angles) = (paths, angles);
        int templates = paths.Count(static path => path.EndsWith(".prefab", StringComparison.Ordinal));
        int size = Math.Clamp(1600 / Math.Max(1, (int)MathF.Ceiling(MathF.Sqrt(templates * 4 / 3f))), 200, 790) - 8;
        foreach (string path in paths)
            switch (Path.GetExtension(path))
            {
                case ".prefab" when store.Load(path, typeof(Node)) is Node template: AddTemplate(Name(path), template, size); break;
                case ".clip" when store.Load(path, typeof(Clip)) is Clip clip: AddClip(clip); break;
                case ".blocks" when store.Load(path, typeof(BlockInfo)) is BlockInfo blocks: all.AddRange(BlockStreet.Cells(blocks, block)); break;
                case ".svg" or ".png" when store.LoadReferenced(Path.ChangeExtension(path, ".png"), typeof(Sprite)) is Sprite sprite:
                    all.Add(new PictureCell(Name(path), sprite)); break;
            }
    }

    public IReadOnlyList<SheetCell> All => all;

    /// <summary>Variants are called 01 in every folder, so the folder belongs to the name.</summary>
    private static string Name(string path) => Path.GetFileName(Path.GetDirectoryName(path)) + "/" + Path.GetFileNameWithoutExtension(path);

    private void AddTemplate(string name, Node template, int size)
    {
        if (template.Get<UiRect>() != null) all.Add(new PanelCell(name, template));
        else if (template.GetBelow<ParticleSystem>(inactive: true) != null && template.GetBelow<MeshFilter>(inactive: true) == null)
            for (int i = 1; i <= Moments / 2; i++) all.Add(new EffectCell(name, template, i * 0.12f));
        else all.Add(new ModelCell(name, template, size, angles));
    }

    private void AddClip(Clip clip)
    {
        Node? actor = FindActor(clip);
        if (actor == null)
        {
            Console.Error.WriteLine("No template has all nodes of " + clip.Name + ".");
            return;
        }
        for (int i = 0; i < Moments; i++)
            all.Add(new ClipCell(clip, actor, clip.Length * i / (clip.Loops ? Moments : Moments - 1), angles));
    }

    /// <summary>The last of the sheet's own templates that a clip can move, else the courier, else the first of all others.</summary>
    private Node? FindActor(Clip clip) =>
        paths.Prepend("resources/Prefabs/Characters/Korvel.prefab").Reverse().Concat(store.Source.List("resources/Prefabs"))
            .Where(static path => path.EndsWith(".prefab", StringComparison.Ordinal))
            .Select(path => store.Load(path, typeof(Node)) as Node)
            .FirstOrDefault(template => template != null && template.GetBelow<MeshFilter>(inactive: true) != null
                && clip.Tracks.All(track => TrackTarget.Find(template, track.Target.Node) != null));
}
