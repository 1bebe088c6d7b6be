/*
 * The kind decides which conditions TransitionReader lets a transition ask.
 */
namespace Engine;

public enum ParameterKind { Trigger, Bool, Int, Float }
