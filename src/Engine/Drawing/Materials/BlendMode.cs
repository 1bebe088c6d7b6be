namespace Engine;

/// <summary>How a drawing meets what is already there.</summary>
public enum BlendMode { None, Alpha, Add, Multiply }
