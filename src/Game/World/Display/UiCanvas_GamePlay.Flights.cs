namespace Game;

// What the runner has collected flies to its sign on the display, along the path that a clip draws.
public sealed partial class UiCanvas_GamePlay
{
    /// <summary>The paths, by <see cref="FlightCurveType"/> without its first. They run from x 0 to 1; y is the way aside.</summary>
    public Clip[] FlightAnimationCurves = [];

    /// <summary>Lets an object fly to its sign. The flight goes on when the display closes.</summary>
    /// <param name="viewportPosition">The object is one of the world, which moves on meanwhile.</param>
    /// <param name="useDummyObject">Otherwise the clip moves the object itself, wherever the target is.</param>
    public void FlyObjectToPosition(Node objectToFly, UiRect targetRect, bool allowChangingParent, bool viewportPosition,
        Vector3 startPositionOffset, float startPositionOffsetDuration, FlightCurveType flightCurve, bool useDummyObject,
        bool destroyAtEnd) =>
        Routines.Shared.Run(useDummyObject
            ? Fly(objectToFly, targetRect, allowChangingParent, viewportPosition, startPositionOffset, startPositionOffsetDuration,
                ChooseFlight(flightCurve), destroyAtEnd)
            : PlayFlight(objectToFly, ChooseFlight(flightCurve), destroyAtEnd));

    private Clip ChooseFlight(FlightCurveType curve) => FlightAnimationCurves[
        (int)curve >= 1 && (int)curve <= FlightAnimationCurves.Length ? (int)curve - 1
        : LevelController.RandomInt(0, FlightAnimationCurves.Length - 1, RandomStream.Generic)];

    private static IEnumerator<Wait> PlayFlight(Node flying, Clip path, bool destroyAtEnd)
    {
        StartClip(flying, path);
        yield return Wait.Seconds((float)path.Length);
        if (destroyAtEnd) Tools.Destroy(flying);
    }

    private static IEnumerator<Wait> Fly(Node flying, UiRect targetRect, bool changesParent, bool inView, Vector3 aside,
        float asideSeconds, Clip path, bool destroyAtEnd)
    {
        Vector3 start = inView ? MainBase.ActiveCamera!.ToViewport(flying.Position) : flying.Position;
        Vector3 target = targetRect.Node.Position;
        if (inView) target = Tools.CanvasWorldPosToViewportPoint(targetRect.Node.GetAbove<Canvas>()!.Node.Get<UiRect>()!, target);
        target.Z = start.Z;
        if (changesParent) flying.SetParent(null);
        Vector3 scale = flying.LocalScale;
        Quaternion rotation = flying.LocalRotation;
        List<Collider> colliders = [];
        flying.GetAllBelow(colliders);
        foreach (Collider collider in colliders) collider.Enabled = false;
        List<Node> marks = MarksOf(flying);
        foreach (Node mark in marks) mark.Active = false;

        for (float elapsed = 0; elapsed < asideSeconds && flying != null;)
        {
            elapsed += Time.Delta;
            Place(start + aside * MathF.Min(1, elapsed / asideSeconds));
            yield return Wait.NextFrame;
        }
        start += aside;

        Node dummy = new("dummy");
        StartClip(dummy, path);
        Vector2 way = new(target.X - start.X, target.Y - start.Y);
        for (float elapsed = 0; elapsed < path.Length && flying != null; elapsed += Time.Delta)
        {
            // Along the way and across it.
            Vector2 place = dummy.Position.X * way + dummy.Position.Y * new Vector2(-way.Y, way.X);
            Place(start + new Vector3(place, 0));
            flying.LocalScale = scale * dummy.LocalScale;
            flying.LocalRotation = rotation * dummy.LocalRotation;
            yield return Wait.NextFrame;
        }
        Tools.Destroy(dummy);
        if (flying == null) yield break;
        Place(target);
        flying.LocalScale = scale;
        if (flying.Get<LaneObject>().Live()?.MyPoolItem is { } item)
        {
            item.ReturnToPool(deactivate: true);
            foreach (Collider collider in colliders)
                if (collider != null) collider.Enabled = true;
            foreach (Node mark in marks) mark.Live()?.Active = true;
            flying.LocalScale = Vector3.One;
        }
        else if (destroyAtEnd)
        {
            flying.Active = false;
            Tools.Destroy(flying);
        }

        void Place(Vector3 place) => flying.Position = inView ? MainBase.ActiveCamera!.FromViewport(place) : place;
    }

    /// <summary>Shadow, ring and distant light, which show where on the road a thing stood.</summary>
    private static List<Node> MarksOf(Node thing)
    {
        List<Node> marks = [];
        if (thing.Get<LaneObject>().Live()?.LaneObjectGraphics.Live() is not { } itself || itself.Parent != thing) return marks;
        for (int i = 0; i < thing.ChildCount; i++)
            if (thing.Child(i).Active && thing.Child(i) != itself) marks.Add(thing.Child(i));
        return marks;
    }

    private static void StartClip(Node node, Clip clip)
    {
        ClipPlayer player = node.Add<ClipPlayer>();
        player.Clip = clip;
        player.Play();
        player.Sample();
    }
}
