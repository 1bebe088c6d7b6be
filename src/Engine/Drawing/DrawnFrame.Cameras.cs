/*
 * Draws the running cameras by depth, each in fixed steps: callbacks before culling, filling the
 * list, callbacks before rendering, handing the sorted list to the device, callbacks after
 * rendering. Fill sets the light, frustum and road, then runs the renderers, which come back
 * through AddSeen to be tested and collected. Any callback may draw another camera, so Draw swaps
 * in a list of its own and puts the outer one back at the end.
 */
namespace Engine;

internal sealed partial class DrawnFrame
{
    private static readonly int SunDirection = Shader.Id("SunDirection");
    private static readonly int SunColor = Shader.Id("SunColor");
    private static readonly int Ambient = Shader.Id("Ambient");

    private readonly List<Camera> inOrder = [];
    /// <summary>
    /// Shared by all drawings, but set in Fill just before the renderers read them, so a camera
    /// drawn during BeforeCull leaves nothing stale behind.
    /// </summary>
    private Frustum frustum;
    private BentRoad road;

    /// <summary>One drawing of one camera. The callbacks of its node come without a device too: the game relies on them.</summary>
    public void Draw(Camera camera)
    {
        DrawList outer = list;
        list = idle.TryPop(out DrawList? free) ? free : new DrawList();
        Call(camera, Callbacks.BeforeCull, static component => component.CallBeforeCull());
        if (Graphics is not null) Fill(camera);
        Call(camera, Callbacks.BeforeRender, static component => component.CallBeforeRender());
        if (Graphics is not null) Show(camera);
        Call(camera, Callbacks.AfterRender, static component => component.CallAfterRender());
        list.Begin(null);    // holds nothing while it waits
        idle.Push(list);
        list = outer;
    }

    private void DrawCameras()
    {
        // Few and nearly always in order already. Equal ones keep the order in which they were switched on.
        inOrder.AddRange(Cameras);
        // Insertion sort; the strict comparison never swaps equal depths. Depths 0, 2, 1 need one
        // swap.
        for (int i = 1; i < inOrder.Count; i++)
            for (int k = i; k > 0 && inOrder[k].Depth < inOrder[k - 1].Depth; k--)
                (inOrder[k], inOrder[k - 1]) = (inOrder[k - 1], inOrder[k]);
        // Walks the copy, as callbacks may change Cameras; a camera switched off meanwhile is
        // skipped.
        foreach (Camera camera in inOrder)
            if (camera.IsRunning) Draw(camera);
        inOrder.Clear();
    }

    private void Fill(Camera camera)
    {
        SetLight();
        frustum = new Frustum(camera.Culling);
        road = new BentRoad(camera.Node.Position);
        list.Begin(camera);
        Renderers.Run();
        foreach (IPictureLayer layer in InWorld) layer.Collect(list);
    }

    private void AddSeen(Component component)
    {
        Renderer renderer = (Renderer)component;
        // The mask has one bit for each layer: layer 3 needs bit 8, and the mask -1 lets all
        // through.
        if ((list.Camera!.Mask & 1 << renderer.Node.Layer) == 0) return;
        Bounds box = renderer.Bounds;
        if (renderer.IsSeen(frustum, road, box)) renderer.Collect(list, box.Center);
    }

    private void Show(Camera camera) => Graphics!.Draw(new CameraPass
    {
        Origin = camera.Node.Position, View = camera.RelativeView(), Projection = camera.Projection,
        Viewport = camera.Pixels, Target = camera.Target.Live(), Clear = camera.Clear, Background = camera.Background,
        InvertCulling = InvertCulling,
    }, list.Sort());

    /// <summary>
    /// The shader gets the direction towards the sun, hence the minus. Without a sun it points up
    /// and the color is zero, leaving the ambient light.
    /// </summary>
    private void SetLight()
    {
        DirectionalLight? sun = Lights.Count > 0 ? Lights[^1] : null;
        Globals.Set(SunDirection, sun != null ? new Vector4(-sun.Node.Forward, 0) : new Vector4(0, 1, 0, 0));
        Globals.Set(SunColor, sun != null ? sun.Color.ToVector() * sun.Intensity : default);
        Globals.Set(Ambient, Scenes.Ambient.ToVector() * Scenes.AmbientIntensity);
    }

    private static void Call(Camera camera, Callbacks callback, Action<Component> call)
    {
        IReadOnlyList<Component> components = camera.Node.Components;
        // Counts by index and rereads Count, since a callback may add or remove components. A
        // fault is reported and the remaining components still have their turn.
        for (int i = 0; i < components.Count; i++)
        {
            Component component = components[i];
            if (!component.IsRunning || (component.Class.Callbacks & callback) == 0) continue;
            try { call(component); }
            catch (Exception e) { Faults.Report(e, component, callback.ToString()); }
        }
    }
}
