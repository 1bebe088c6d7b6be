namespace Engine;

/// <summary>The pointer has left the node and everything below it.</summary>
public interface IPointerExit { void OnPointerExit(PointerEvent e); }
