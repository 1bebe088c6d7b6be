namespace Engine;

/// <summary>A parameter of a controller with its value at the beginning.</summary>
public readonly record struct Parameter(string Name, int Id, ParameterKind Kind, float Default);
