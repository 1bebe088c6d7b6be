namespace Varnel.Base;

/// <summary>A vector as files hold it.</summary>
public record struct Vector3Data(float x, float y, float z);
