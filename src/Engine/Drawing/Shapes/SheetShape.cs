/*
 * Builds one upright rectangle around the origin at z = 0 from the size and picture area that Read
 * takes in; being flat, it is spared the reader's report of missing volume.
 */
namespace Engine;

/// <summary>One flat picture, seen from the front (−z).</summary>
internal sealed class SheetShape : Shape
{
    public Vector2 Size = Vector2.One;
    private Vector4 uv = new(0, 0, 1, 1);

    public override Vector4? Uv => uv;
    public override bool IsFlat => true;

    public override bool Read(string key, Doc value)
    {
        switch (key)
        {
            case "sheet": Size = ShapeValues.Vector2(value); break;
            case "uv": uv = ShapeValues.Vector4(value); break;
            default: return false;
        }
        return true;
    }

    protected override void Build(Skin skin)
    {
        Vector2 half = Size / 2;
        // Starting lower left and going up first makes the face look towards −z.
        skin.Face(skin.Add(new Vector3(-half.X, -half.Y, 0)), skin.Add(new Vector3(-half.X, half.Y, 0)),
            skin.Add(new Vector3(half.X, half.Y, 0)), skin.Add(new Vector3(half.X, -half.Y, 0)));
    }
}
