namespace Engine;

/// <summary>One face of a font: the bytes of a file of the content, or a family of the system.</summary>
public sealed record FontFace(string Name, byte[]? File);
