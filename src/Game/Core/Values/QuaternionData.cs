namespace Varnel.Base;

/// <summary>A rotation as files hold it.</summary>
public record struct QuaternionData(float x, float y, float z, float w);
