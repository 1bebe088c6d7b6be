/*
 * Selects in TweenRun which start value is taken and what is written.
 */
namespace Engine;

internal enum TweenKind { Move, MoveAxis, Scale, Turn, Path }
