namespace Engine;

/// <summary>How far shaders move aside what lies ahead, and how far one sees through the air: as builtin/bend.glsl draws it.</summary>
internal readonly struct BentRoad
{
    private static readonly int ViewPoint = Shader.Id("_ViewPoint"), FogOffset = Shader.Id("_FogOffset"), FogDensity = Shader.Id("_FogDensity");
    private static readonly int ConstantAside = Shader.Id("_ConstantHCurveStrength"), ConstantUp = Shader.Id("_ConstantVCurveStrength");
    private static readonly int Curve1 = Shader.Id("_Curve1Strength"), Curve2 = Shader.Id("_Curve2Strength");
    private static readonly int Hill1 = Shader.Id("_VCurve1Strength"), Hill2 = Shader.Id("_VCurve2Strength");
    /// <summary>Fog takes so many times its density until less than a quarter of a shade of colour is left.</summary>
    private const float Opaque = 7;

    private readonly Vector3 eye;
    private readonly float start, aside, up, hills, sight;

    public BentRoad(Vector3 eye)
    {
        this.eye = eye;
        start = Shader.GetGlobal(ViewPoint).Z;
        aside = Strength(ConstantAside) + Strength(Curve1) + Strength(Curve2);
        up = Strength(ConstantUp);
        hills = Strength(Hill1) + Strength(Hill2);
        float density = Strength(FogDensity);
        sight = density > 0 ? Shader.GetGlobal(FogOffset).X + Opaque / density : float.PositiveInfinity;

        static float Strength(int id) => MathF.Abs(Shader.GetGlobal(id).X);
    }

    /// <summary>A box around wherever the thing in this one may be drawn.</summary>
    public Bounds Around(in Bounds box)
    {
        float ahead = MathF.Abs(box.Center.Z - start) + box.Extents.Z;
        return box with { Extents = box.Extents + new Vector3(aside * ahead * ahead, up * ahead * ahead + hills, 0) };
    }

    /// <summary>All of it has the colour of the fog, behind other things of that colour.</summary>
    public bool IsLostInFog(in Bounds box) =>
        Vector3.Max(Vector3.Abs(box.Center - eye) - box.Extents, default).LengthSquared() > sight * sight;
}
