namespace Engine;

/// <summary>A component that has a say in the size or the layout of its rectangle.</summary>
public abstract class RectPart : Component
{
    private protected override void Attached() => Changed();
    private protected override void Switched() => Changed();
    private protected override void Destroyed() => Changed();

    private protected void Set<T>(ref T value, T to)
    {
        if (Replace(ref value, to)) Changed();
    }

    private void Changed()
    {
        if (UiRect.Of(Node).Live() is UiRect rect) rect.Regrouped();
    }
}
