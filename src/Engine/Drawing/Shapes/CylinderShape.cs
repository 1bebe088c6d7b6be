/*
 * Makes cylinders, cones and their bevelled forms by giving Revolve an outline of radius and
 * height that runs from the bottom rim to the top one. AddRim adds one point for a sharp rim and
 * two for a bevelled one.
 */
namespace Engine;

internal sealed class CylinderShape : RoundShape
{
    /// <summary>Radius and height.</summary>
    public Vector2 Size = new(0.5f, 1);
    public float? Top;
    public float Bevel;

    public override bool Read(string key, Doc value)
    {
        switch (key)
        {
            case "cylinder": Size = ShapeValues.Vector2(value); break;
            case "top": Top = value.AsFloat(); break;
            case "bevel": Bevel = value.AsFloat(); break;
            default: return false;
        }
        return true;
    }

    protected override void Build(Skin skin)
    {
        float radius = Size.X, top = Top ?? radius, half = Size.Y / 2;
        // Staying below half the height keeps the two bevels from meeting.
        float bevel = Math.Clamp(Bevel, 0, MathF.Min(half, MathF.Max(radius, top)) * 0.99f);
        List<Vector2> outline = [];
        AddRim(radius, -half, top, bevel);
        AddRim(top, half, radius, -bevel);
        Revolve(skin, [.. outline]);

        void AddRim(float own, float y, float other, float step)
        {
            // A rim narrower than the bevel, like a cone's tip, stays as it is.
            if (step == 0 || own <= bevel)
            {
                outline.Add(new Vector2(own, y));
                return;
            }
            // With radius 0.5, height 1 and bevel 0.1, the bottom gets (0.4, -0.5) and then (0.5,
            // -0.4).
            Vector2 flat = new(own - bevel, y), side = new(MathX.Lerp(own, other, bevel / Size.Y), y + step);
            // A negative step marks the top rim, where the side point comes first to keep the
            // outline rising.
            if (step > 0) outline.AddRange([flat, side]);
            else outline.AddRange([side, flat]);
        }
    }
}
