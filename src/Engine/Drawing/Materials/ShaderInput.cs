namespace Engine;

/// <summary>A value that a shader asks for, and what it is where nobody has set it.</summary>
internal readonly record struct ShaderInput(string Name, ShaderInputKind Kind, int Parts, Vector4 Default)
{
    public int Id { get; } = NameId.Of(Name);
}
