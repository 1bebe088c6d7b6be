/*
 * Tells JobQueue how to go on: Done moves to the next job, CallAgain repeats this one while time
 * remains, and the others end the frame's work.
 */
namespace Varnel.Base;

public enum JobStatus : byte { InQueue, Done, CallAgain, AsyncLoad, YieldFrame }
