/*
 * Sent after the deselect, unless that has changed the selection again.
 */
namespace Engine;

public interface ISelect { void OnSelect(PointerEvent e); }
