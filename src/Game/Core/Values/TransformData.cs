namespace Varnel.Base;

/// <summary>A node's pose as files hold it. None does yet.</summary>
public record struct TransformData(Vector3Data position, QuaternionData rotation, Vector3Data scale);
