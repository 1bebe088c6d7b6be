/*
 * Outcome of looking up a method by name; only Done means one was settled on.
 */
namespace Engine;

public enum CallResult { Done, Missing, Ambiguous }
