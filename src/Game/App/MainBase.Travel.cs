namespace Varnel.Base;

public abstract partial class MainBase
{
    /// <summary>Leaves for the plain menu.</summary>
    public virtual void loadMenu() => NotYet.Say();

    /// <summary>Leaves for the run that the statistics describe.</summary>
    public void loadLevel() => NotYet.Say();
}
