/*
 * What a Wait waits for; NextFrame is 0, so default(Wait) means it.
 */
namespace Engine;

internal enum WaitKind { NextFrame, Frames, Seconds, RealSeconds, Other }
