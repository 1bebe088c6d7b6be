namespace Engine;

/// <summary>The part of a shader file's first line that the device sets.</summary>
internal readonly record struct RenderState(BlendMode Blend, CullMode Cull, bool ReadsDepth = true, bool WritesDepth = true);
