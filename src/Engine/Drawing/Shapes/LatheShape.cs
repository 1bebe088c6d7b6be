/*
 * Turns an outline from the content about the upright axis; Revolve closes the ring from 360
 * degrees up and adds cut faces below that.
 */
namespace Engine;

internal sealed class LatheShape : RoundShape
{
    /// <summary>Radius and height of each point.</summary>
    public Vector2[] Outline = [];
    public float Arc = 360;

    public override bool Read(string key, Doc value)
    {
        switch (key)
        {
            case "lathe": Outline = ShapeValues.Points2(value); break;
            case "arc": Arc = value.AsFloat(); break;
            default: return false;
        }
        return true;
    }

    protected override void Build(Skin skin) => Revolve(skin, Outline, Arc);
}
