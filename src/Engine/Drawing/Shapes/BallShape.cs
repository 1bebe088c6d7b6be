namespace Engine;

internal sealed class BallShape : RoundShape
{
    /// <summary>From the middle outwards, along each axis.</summary>
    public Vector3 Radii = new(0.5f);

    /// <summary>The part of the height that is shown, from the top down.</summary>
    public float Cut = 1;

    public override bool Read(string key, Doc value)
    {
        switch (key)
        {
            case "ball": Radii = ShapeValues.Factors(value); break;
            case "cut": Cut = value.AsFloat(); break;
            default: return false;
        }
        return true;
    }

    protected override void Build(Skin skin)
    {
        // Angles run from −90° at the bottom to 90° at the top.
        float lowest = MathF.Asin(Math.Clamp(1 - 2 * Cut, -1, 1)), part = (MathF.PI / 2 - lowest) / MathF.PI;
        int steps = Math.Max(1, (int)MathF.Ceiling(Sides / 2 * part - 0.01f));
        if (Cut >= 1) steps = Math.Max(steps, 2);
        Span<Vector2> outline = new Vector2[steps + 1];
        for (int i = 0; i < steps; i++)
        {
            (float sin, float cos) = MathF.SinCos(lowest + (MathF.PI / 2 - lowest) * i / steps);
            outline[i] = new Vector2(cos, sin);
        }
        if (Cut >= 1) outline[0] = new Vector2(0, -1);
        outline[steps] = new Vector2(0, 1);
        Revolve(skin, outline);
        skin.Stretch(Radii);
    }
}
