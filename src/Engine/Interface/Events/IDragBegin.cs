namespace Engine;

/// <summary>The pointer has moved farther than the drag threshold.</summary>
public interface IDragBegin { void OnDragBegin(PointerEvent e); }
