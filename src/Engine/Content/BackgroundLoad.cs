namespace Engine;

/// <summary>Something asked for that is read in the background and finished on the main thread.</summary>
internal abstract class BackgroundLoad
{
    private volatile bool isRead;

    public bool IsRead { get => isRead; set => isRead = value; }

    public virtual void Read() { }

    /// <summary>False when the time was over before it was done.</summary>
    public abstract bool Finish(double end);
}
