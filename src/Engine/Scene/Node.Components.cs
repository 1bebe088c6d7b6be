namespace Engine;

public sealed partial class Node
{
    private readonly List<Component> components = [];

    internal IReadOnlyList<Component> Components => components;

    public T Add<T>() where T : Component, new() => (T)Add(typeof(T));

    /// <summary>On a removed node the component is removed from the beginning and gets no callbacks.</summary>
    public Component Add(Type type)
    {
        MainThread.Check();
        Component component = ComponentClass.Of(type).Create();
        Attach(component);
        if (IsRemoved) component.MarkRemoved();
        if (IsRemoved || IsTemplate) return component;
        component.Create();
        component.Wake();
        return component;
    }

    public T? Get<T>() where T : class
    {
        foreach (Component component in components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>The component whose class, or a base of it, has that name.</summary>
    public Component? Get(string className)
    {
        foreach (Component component in components)
            for (Type? type = component.GetType(); type != typeof(Component) && type is not null; type = type.BaseType)
                if (type.Name == className) return component;
        return null;
    }

    /// <summary>The first on the node itself or below it, depth first.</summary>
    public T? GetBelow<T>(bool inactive = false) where T : class
    {
        if (!inactive && !ActiveInTree) return null;
        if (Get<T>() is { } own) return own;
        foreach (Node child in children)
            if (child.GetBelow<T>(inactive) is { } found) return found;
        return null;
    }

    /// <summary>The nearest on the node itself or above it; the search ends after <paramref name="stop"/>.</summary>
    public T? GetAbove<T>(bool inactive = true, Node? stop = null) where T : class
    {
        for (Node? n = this; n is not null; n = n.parent)
        {
            if ((inactive || n.ActiveInTree) && n.Get<T>() is { } found) return found;
            if (ReferenceEquals(n, stop)) break;
        }
        return null;
    }

    /// <summary>Adds all on the node and below it to the list, parents first.</summary>
    public void GetAllBelow<T>(List<T> into, bool inactive = false) where T : class
    {
        if (!inactive && !ActiveInTree) return;
        foreach (Component component in components)
            if (component is T found) into.Add(found);
        foreach (Node child in children) child.GetAllBelow(into, inactive);
    }

    internal void Attach(Component component)
    {
        component.Node = this;
        components.Add(component);
        component.OnAttached();
    }

    internal void Detach(Component component) => components.Remove(component);
}
