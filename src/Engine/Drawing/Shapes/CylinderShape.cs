namespace Engine;

internal sealed class CylinderShape : RoundShape
{
    public float Radius = 0.5f;
    public float Height = 1;
    public float? Top;
    public float Bevel;

    public override bool Read(string key, Doc value)
    {
        switch (key)
        {
            case "cylinder": (Radius, Height) = ShapeValues.Pair(value); break;
            case "top": Top = value.AsFloat(); break;
            case "bevel": Bevel = value.AsFloat(); break;
            default: return false;
        }
        return true;
    }

    protected override void Build(Skin skin)
    {
        float top = Top ?? Radius, half = Height / 2;
        float bevel = Math.Clamp(Bevel, 0, MathF.Min(half, MathF.Max(Radius, top)) * 0.99f);
        List<Vector2> outline = [];
        AddRim(Radius, -half, top, bevel);
        AddRim(top, half, Radius, -bevel);
        Revolve(skin, [.. outline]);

        void AddRim(float radius, float y, float other, float step)
        {
            // A rim narrower than the bevel, like a cone's tip, stays as it is.
            if (step == 0 || radius <= bevel)
            {
                outline.Add(new Vector2(radius, y));
                return;
            }
            Vector2 flat = new(radius - bevel, y), side = new(MathX.Lerp(radius, other, bevel / Height), y + step);
            if (step > 0) outline.AddRange([flat, side]);
            else outline.AddRange([side, flat]);
        }
    }
}
