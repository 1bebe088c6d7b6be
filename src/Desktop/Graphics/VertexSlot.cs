namespace Desktop;

/// <summary>Where a mesh's channels reach the shaders. The names are those that shader files use.</summary>
internal enum VertexSlot : uint { Position, Normal, Color, Uv, Extra, Uv3, Uv4, Uv5, Tangent, Count }
