namespace Engine;

/// <summary>Where a class stands among the others of its phase: lower numbers come first.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OrderAttribute(int frame = 0, int late = 0) : Attribute
{
    public int Frame => frame;
    public int Late => late;
}
