namespace Engine;

public abstract partial class Component
{
    /// <summary>Calls the component's method of that name after so much game time; 0 means the next turn of delayed calls.</summary>
    public void Delay(string method, float seconds) => World.Current.Delay(this, method, seconds);

    /// <summary>Drops all pending calls of that name.</summary>
    public void CancelDelay(string method) => World.Current.CancelDelay(this, method);
}
