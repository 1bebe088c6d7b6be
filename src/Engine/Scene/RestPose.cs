namespace Engine;

/// <summary>How a node stands while nothing animates it.</summary>
internal sealed record RestPose(Vector3 Position, Quaternion Rotation, Vector3 Scale, bool Active);
