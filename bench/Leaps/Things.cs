using Game;

namespace Bench;

/// <summary>What stands near the camera: on the road, beside it and in the menu.</summary>
internal sealed class Things(Action<string, float> note)
{
    private const float MostUnits = 1, MostSize = 0.22f, MostFlash = 0.05f, Near = 45, RunnersReach = 5;
    private const int MostParticles = 8;
    /// <summary>Frames. What is gone again so soon was there by mistake.</summary>
    private const int ShortestLife = 3;

    private readonly Dictionary<Component, Thing> things = [];
    private int frame;

    private record struct Thing(Steps Steps, float Size, int Born, int Frame, string? Name, bool IsCollectable);

    /// <summary>Many come and go together: the largest speaks for all.</summary>
    private struct Crowd
    {
        public Thing Largest;
        public int Count;

        public void Add(in Thing thing)
        {
            Count++;
            if (thing.Size > Largest.Size) Largest = thing;
        }
    }

    /// <summary>What comes next is compared with nothing.</summary>
    public void Forget()
    {
        things.Clear();
        frame = 0;
    }

    public void Compare(Camera camera, Vector3 runner)
    {
        bool isFirst = things.Count == 0;
        Crowd come = default, gone = default;
        frame++;
        foreach (Component? component in DrawnFrame.Current.Renderers.Items)
        {
            if (component is not Renderer { IsRunning: true } renderer || (camera.Mask >> renderer.Node.Layer & 1) == 0) continue;
            bool isNew = !things.TryGetValue(renderer, out Thing thing);
            if (isNew) thing.Born = frame;
            thing.Frame = frame;
            thing.Size = SizeOf(renderer, camera);
            float leap = thing.Steps.Add(renderer.Node.Position);
            // Who is gone can't be asked any more.
            if (thing.Size > 0 && thing.Name is null) Name(ref thing, renderer.Node);
            things[renderer] = thing;
            if (renderer is ParticleSystem || thing.Size <= MostSize) continue;
            if (leap > MostUnits) note("leaps: " + thing.Name, leap);
            if (isNew && !isFirst) come.Add(thing);
        }
        foreach ((Component renderer, Thing thing) in things)
        {
            if (thing.Frame == frame) continue;
            things.Remove(renderer);
            // What the runner collects goes where he is.
            bool isTaken = thing.IsCollectable && Vector3.Distance(thing.Steps.Last, runner) < RunnersReach;
            if (thing.Size > MostFlash && thing.Born > 1 && frame - thing.Born < ShortestLife && renderer is not ParticleSystem)
                note("flashes: " + thing.Name, thing.Size);
            else if (!isTaken && thing.Size > (renderer is ParticleSystem ? MostParticles : MostSize)) gone.Add(thing);
        }
        Tell("pops up: ", come);
        Tell("vanishes: ", gone);
    }

    private void Tell(string what, in Crowd crowd)
    {
        if (crowd.Count > 0) note(what + crowd.Largest.Name + (crowd.Count > 1 ? " and more" : ""), crowd.Largest.Size);
    }

    /// <summary>A thing's size in parts of the picture's height, and of particles their number; 0 for what is not seen.</summary>
    private static float SizeOf(Renderer renderer, Camera camera)
    {
        if (renderer is ParticleSystem { Count: 0 }) return 0;
        Bounds box = renderer.Bounds;
        float size = Vector3.Distance(box.Center, camera.Node.Position) > Near ? 0 : Shown.SizeOf(box, camera);
        return size > 0 && renderer is ParticleSystem particles ? particles.Count : size;
    }

    private static void Name(ref Thing thing, Node node)
    {
        thing.Name = node.Path;
        if (node.GetAbove<LaneObject>().Live() is not { } onRoad) return;
        thing.Name = onRoad.ObjectType + " " + onRoad.Node.Name;
        thing.IsCollectable = onRoad.ObjectType.ToString().StartsWith("Collectable", StringComparison.Ordinal);
    }
}
