namespace Engine;

/// <summary>Several shapes that are placed, copied and mirrored as one.</summary>
internal sealed class GroupShape(Func<Doc, List<Shape>> read) : Shape
{
    public List<Shape> Shapes = [];

    public override bool IsFlat => true;

    public override bool Read(string key, Doc value)
    {
        switch (key)
        {
            case "group": Shapes = read(value); break;
            case "colors": break;    // looked up by whoever names a colour below it
            default: return false;
        }
        return true;
    }

    protected override void Build(Skin skin) { }
}
