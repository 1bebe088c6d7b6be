/*
 * Fills the one InputState that InputTurns passes in each frame.
 */
namespace Engine;

public interface IInputDevice { void Read(InputState state); }
