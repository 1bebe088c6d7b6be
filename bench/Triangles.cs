/*
 * Lets the autopilot run through each site on a host whose graphics draw nothing and only count.
 * Run(Site) opens a fresh host for a site, steps it frame by frame and reads Counter.Triangles
 * after each one. Counter goes back to zero at Begin, and Draw adds up the items it is given.
 */
using Game;
using Varnel.Base;

namespace Bench;

/// <summary>How many triangles the run's picture shows in each site, interface and all.</summary>
internal sealed class Triangles : IMeasurement
{
    private const int Way = 3000, MostOnAverage = 25_000;
    private const float Frame = 1 / 30f;

    public bool Run()
    {
        bool good = true;
        // The &= calls Run even after a site has failed, so each site gets its line in the report.
        foreach (Site site in GameHost.Sites()) good &= Run(site);
        return good;
    }

    private static bool Run(Site site)
    {
        Counter counter = new();
        using EngineHost host = GameHost.OpenRun(seed: 7, Frame, counter);
        LevelController level = LevelController.instance!;
        // Only this site's bit is set: a site of value 3 gives the mask 8.
        level.unlockedSitesFlag = (SiteMask)(1 << (int)site);
        if (level.CurrentSite != site) level.ChangeSite(site, teleport: true, endOfRoad: false, 0, null, insertAfterCurrent: true);
        Settings.Features!.Immortal = true;
        level.MainCharacterController.StartAutopilot();
        while (level.MainCharacterController.MyTransform.Position.Z < 200) host.Frame(Frame);
        List<int> counts = [];
        while (level.MainCharacterController.MyTransform.Position.Z < Way)
        {
            host.Frame(Frame);
            counts.Add(counter.Triangles);
        }
        return Measurements.Tell(counts.Average() <= MostOnAverage,
            $"{site}: {counts.Average():0} on average (at most {MostOnAverage}), {counts.Max()} at most");
    }

    private sealed class Counter : IGraphics
    {
        private readonly Dictionary<Mesh, int[]> sent = [];
        public int Triangles { get; private set; }

        public void Begin(int width, int height) => Triangles = 0;

        public void Draw(in CameraPass pass, ReadOnlySpan<DrawItem> items)
        {
            // An item with a Count draws that many indices, so 12 make 4 triangles. Without one
            // its whole submesh counts, or nothing if the mesh is no longer alive.
            foreach (ref readonly DrawItem item in items)
                Triangles += item.Count > 0 ? item.Count / 3 : (item.Mesh as Mesh).Live() is { } mesh ? Of(mesh, item.SubMesh) : 0;
        }

        /// <summary>
        /// An unreadable mesh has no indices left to ask for, so its number is the one Upload
        /// noted. It must have been uploaded before it is drawn, or the lookup throws.
        /// </summary>
        private int Of(Mesh mesh, int part) => mesh.IsReadable ? mesh.UsedIndices(part).Length / 3 : sent[mesh][part];

        // Merged streets give their arrays up.
        public void Upload(Mesh mesh) =>
            sent[mesh] = [.. Enumerable.Range(0, mesh.SubMeshCount).Select(part => mesh.UsedIndices(part).Length / 3)];

        public bool TryCreate(RenderTexture texture) => texture.Width > 0;
        public Color32 ReadPixel(RenderTexture texture, int x, int y) => default;
        public void Upload(Texture texture) { }
        public void Warm(Shader shader) { }
        public void Release(DeviceResource resource) { }
        public void End() { }
    }
}
