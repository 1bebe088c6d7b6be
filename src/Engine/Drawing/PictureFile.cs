namespace Engine;

/// <summary>A picture as its file holds it, with the size that it is to be drawn at.</summary>
public sealed record PictureFile(string Path, byte[] Bytes, int Width, int Height);
