namespace Engine;

/// <summary>Each frame while the node is selected.</summary>
public interface IUpdateSelected { void OnUpdateSelected(PointerEvent e); }
