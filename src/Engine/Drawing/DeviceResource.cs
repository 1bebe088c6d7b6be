namespace Engine;

/// <summary>An asset of which the graphics device keeps a copy of its own.</summary>
public abstract class DeviceResource : Asset
{
    /// <summary>Raised with every change; the device renews its copy when it holds an older one.</summary>
    internal int Version { get; private protected set; }

    /// <summary>What the device keeps for this resource.</summary>
    internal object? OnDevice { get; set; }

    internal void Touch()
    {
        MainThread.Check();
        Version++;
    }

    private protected override void Destroy()
    {
        base.Destroy();
        if (OnDevice is not null) DrawnFrame.Current.Graphics?.Release(this);
        OnDevice = null;
    }
}
