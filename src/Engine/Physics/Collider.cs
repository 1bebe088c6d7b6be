namespace Engine;

/// <summary>A shape that queries meet while its component runs.</summary>
public abstract class Collider : Component
{
    private Bounds bounds;
    private bool stale = true;

    /// <summary>A mark for the game; queries report triggers like others.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The box around the shape in the world.</summary>
    public Bounds Bounds
    {
        get
        {
            if (!stale) return bounds;
            stale = false;
            return bounds = Measure();
        }
    }

    /// <summary>The place among the colliders that run; −1 outside.</summary>
    internal int Place { get; set; } = -1;

    /// <summary>The place among those whose box has to be renewed; −1 outside.</summary>
    internal int Waiting { get; set; } = -1;

    /// <summary>A ray against this collider alone.</summary>
    public bool Ray(Vector3 origin, Vector3 direction, float length, out Hit hit)
    {
        hit = default;
        return IsRunning && Physics.Aim(ref direction, ref length) && Meet(origin, direction, length, out hit);
    }

    /// <summary>The first meeting with a ray whose direction has length 1.</summary>
    internal abstract bool Meet(Vector3 origin, Vector3 direction, float length, out Hit hit);

    /// <summary>Works out the shape in the world and the box around it.</summary>
    private protected abstract Bounds Measure();

    /// <summary>Place or size have changed: the next question finds them anew.</summary>
    private protected void Change()
    {
        if (stale) return;
        stale = true;
        if (Place >= 0) ColliderList.Current.Changed(this);
    }

    internal override void NodeMoved() => Change();

    private protected override void Attached() => Node.Watch(this);
    private protected override void Destroyed() => Node.Unwatch(this);

    private protected override void RunningChanged(bool running)
    {
        if (running) ColliderList.Current.Add(this);
        else ColliderList.Current.Remove(this);
    }
}
