using Desktop;

namespace WindowBench;

/// <summary>The engine's picture of a street against a bare loop that draws the same meshes with the same shader.</summary>
internal sealed class StreetAndBareLoop : IMeasurement
{
    public bool Run()
    {
        using EngineHost host = Shown.Open();
        Scene scene = new();
        Street street = new();
        Shown.Draw(() => host.Frame(1 / 60f));
        BareLoop bare = new(GlLoader.Load(), Street.Material.Shader, scene.Camera, street.Renderers);
        double[] found = Shown.Frames(12, 40, () => host.Frame(1 / 60f), bare.Draw);
        return Measurements.Tell(found[0] <= 1000 / 60.0 && found[0] <= found[1] * 1.3, $"""
            {street.Triangles} triangles in {street.Renderers.Count} drawings: {found[0]:0.00} ms (at most 16.7)
            bare loop {found[1]:0.00} ms, so it is {found[0] / found[1]:0.00} times as much (at most 1.30)
            """);
    }
}
