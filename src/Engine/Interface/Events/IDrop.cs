namespace Engine;

/// <summary>Something dragged was let go over the node.</summary>
public interface IDrop { void OnDrop(PointerEvent e); }
