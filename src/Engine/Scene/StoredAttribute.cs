namespace Engine;

/// <summary>A private field that templates and data files hold and copies take over.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredAttribute : Attribute;
