namespace Engine;

/// <summary>A public field or property that belongs to the living object alone.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotStoredAttribute : Attribute;
