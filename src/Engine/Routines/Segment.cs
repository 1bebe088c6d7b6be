namespace Engine;

/// <summary>The turn of the frame in which a routine's steps come: with the others, or after all late calls.</summary>
public enum Segment { Frame, Late }
