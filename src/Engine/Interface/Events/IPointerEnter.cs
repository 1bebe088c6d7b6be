namespace Engine;

/// <summary>The pointer has come over the node or something below it.</summary>
public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }
