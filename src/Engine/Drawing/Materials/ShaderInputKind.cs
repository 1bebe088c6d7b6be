/*
 * Sorts uniforms: float and vec types are Vector, int is Whole.
 */
namespace Engine;

internal enum ShaderInputKind { Vector, Whole, Matrix, Texture }
