/*
 * Sent to the old node once Selected already holds the new one.
 */
namespace Engine;

public interface IDeselect { void OnDeselect(PointerEvent e); }
