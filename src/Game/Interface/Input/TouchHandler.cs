namespace Varnel.Input;

/// <summary>Takes charge of a touch.</summary>
public delegate void TouchHandler(SwipeTouchRecord record, TouchPhase phase);
