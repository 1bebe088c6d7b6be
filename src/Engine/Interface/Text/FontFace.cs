namespace Engine;

/// <summary>One face of a font: the bytes of a file of the content, or a family of the system.</summary>
public sealed record FontFace(string Name, byte[]? File)
{
    /// <summary>The family that stands for every font of the system.</summary>
    public const string System = "system";

    internal static FontFace None { get; } = new("", null);
}
