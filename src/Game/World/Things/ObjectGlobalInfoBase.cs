namespace Varnel.Base;

/// <summary>Marks a place in a model where things are attached, or the actor of a cut-scene.</summary>
public class ObjectGlobalInfoBase : Component
{
    public GlobalType globalType;
    public Node? myTransform;
    /// <summary>Has no effect.</summary>
    public bool killed;
}
