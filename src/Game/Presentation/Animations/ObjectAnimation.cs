namespace Game;

/// <summary>A small movement of an object. Once cleaned, the next one of its kind may be the same object.</summary>
public abstract class ObjectAnimation
{
    private static int nextId = 1;

    protected ObjectAnimation() => resetState();

    public Node target { get; protected set; } = null!;
    public ObjectAnimationCallback? customAction { get; set; }
    public ObjectAnimationCallback? customDone { get; set; }
    /// <summary>Whoever wants to keep the moved object answers false here.</summary>
    public ObjectAnimationCallback? customClean { get; set; }
    /// <summary>Free for whoever asked for the animation.</summary>
    public object[]? data { get; set; }
    public int id { get; private set; }
    public float creationTime { get; private set; }
    public bool done { get; set; }
    /// <summary>Set by anybody, it ends the animation.</summary>
    public bool canClean { get; set; }

    internal bool onDoneCalled { get; set; }
    /// <summary>Has no effect.</summary>
    internal bool onCleanCalled { get; set; }

    /// <summary>A frame of the movement.</summary>
    public abstract void animate();
    public virtual void onDone() { }
    public virtual void onClean() => Tools.Destroy(target);

    public void resetState()
    {
        (done, canClean, onDoneCalled, onCleanCalled) = (false, false, false, false);
        creationTime = (float)Time.Now;
        id = nextId++;
    }

    protected void Finish() => done = canClean = true;
}
