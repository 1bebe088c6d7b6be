namespace Engine;

public sealed partial class Node
{
    private Vector3 localPosition;
    private Quaternion localRotation = Quaternion.Identity;
    private Vector3 localScale = Vector3.One;

    // World values, computed when read. While a node is stale, so is everything below it.
    private bool stale = true;
    private Matrix4x4 toWorld;
    private Quaternion worldRotation;
    private Vector3 worldScale;
    private INodePlacement? placement;
    private List<Component>? watchers;
    private RestPose? rest;

    public Vector3 LocalPosition
    {
        get { placement?.Resolve(); return localPosition; }
        set
        {
            MainThread.Check();
            if (placement is not null) placement.PositionWritten(value);
            else Place(value);
        }
    }

    public Quaternion LocalRotation
    {
        get { placement?.Resolve(); return localRotation; }
        set { MainThread.Check(); localRotation = value; MarkMoved(); }
    }

    public Vector3 LocalEuler { get => MathX.ToEuler(LocalRotation); set => LocalRotation = MathX.FromEuler(value); }

    public Vector3 LocalScale
    {
        get { placement?.Resolve(); return localScale; }
        set { MainThread.Check(); localScale = value; MarkMoved(); }
    }

    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = parent is null ? value : parent.PointToLocal(value);
    }

    public Quaternion Rotation
    {
        get { Settle(); return worldRotation; }
        set => LocalRotation = parent is null ? value
            : Mirrored(Quaternion.Inverse(parent.Rotation) * value, parent.worldScale);
    }

    public Vector3 Euler { get => MathX.ToEuler(Rotation); set => Rotation = MathX.FromEuler(value); }

    /// <summary>The signed product of all scales down the tree.</summary>
    public Vector3 WorldScale { get { Settle(); return worldScale; } }

    /// <summary>Written with the world's up as up; a zero vector changes nothing.</summary>
    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set { if (value.LengthSquared() > 1e-12f) Rotation = MathX.LookRotation(value, Vector3.UnitY); }
    }

    /// <summary>Written as the shortest turn from the world's up; a zero vector changes nothing.</summary>
    public Vector3 Up
    {
        get => Vector3.Transform(Vector3.UnitY, Rotation);
        set { if (value.LengthSquared() > 1e-12f) Rotation = MathX.FromTo(Vector3.UnitY, value); }
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Matrix4x4 ToWorld { get { Settle(); return toWorld; } }

    public Matrix4x4 ToLocal
    {
        get
        {
            placement?.Resolve();
            Matrix4x4 own = Matrix4x4.CreateTranslation(-localPosition)
                * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(localRotation))
                * Matrix4x4.CreateScale(Divide(Vector3.One, localScale));
            return parent is null ? own : parent.ToLocal * own;
        }
    }

    public Vector3 PointToWorld(Vector3 local) => Vector3.Transform(local, ToWorld);
    public Vector3 PointToLocal(Vector3 world) => Vector3.Transform(world, ToLocal);

    /// <summary>Turns the node by Euler degrees in its own space.</summary>
    public void Turn(Vector3 localEuler) => LocalRotation = Quaternion.Normalize(localRotation * MathX.FromEuler(localEuler));

    internal INodePlacement? Placement => placement;

    /// <summary>The local position as it was last written, without asking the placement.</summary>
    internal Vector3 PlacedPosition => localPosition;

    /// <summary>Writes the local position without asking the placement.</summary>
    internal void Place(Vector3 local)
    {
        if (localPosition == local) return;
        localPosition = local;
        MarkMoved();
    }

    internal void SetPlacement(INodePlacement? placement)
    {
        this.placement = placement;
        MarkMoved();
    }

    /// <summary>The pose before any animation; who animates the node asks for it before the first change.</summary>
    internal RestPose Rest => rest ??= new RestPose(LocalPosition, localRotation, localScale, active);

    /// <summary>The component's <see cref="Component.NodeMoved"/> is called when the world pose goes stale.</summary>
    internal void Watch(Component component) => (watchers ??= []).Add(component);
    internal void Unwatch(Component component) => watchers?.Remove(component);

    internal void MarkMoved()
    {
        if (stale) return;
        stale = true;
        if (watchers is not null)
            foreach (Component watcher in watchers) watcher.NodeMoved();
        foreach (Node child in children) child.MarkMoved();
    }

    private void Settle()
    {
        if (!stale) return;
        parent?.Settle();
        placement?.Resolve();
        toWorld = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
        toWorld.Translation = localPosition;
        worldRotation = localRotation;
        worldScale = localScale;
        if (parent is not null)
        {
            toWorld *= parent.toWorld;
            worldRotation = parent.worldRotation * Mirrored(localRotation, parent.worldScale);
            worldScale *= parent.worldScale;
        }
        stale = false;
    }

    /// <summary>A turn as it looks from outside a mirrored parent.</summary>
    private static Quaternion Mirrored(Quaternion q, Vector3 scale)
    {
        float x = scale.X < 0 ? -1 : 1, y = scale.Y < 0 ? -1 : 1, z = scale.Z < 0 ? -1 : 1;
        return new Quaternion(q.X * y * z, q.Y * x * z, q.Z * x * y, q.W);
    }

    private static Vector3 Divide(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? 0 : a.X / b.X, b.Y == 0 ? 0 : a.Y / b.Y, b.Z == 0 ? 0 : a.Z / b.Z);
}
