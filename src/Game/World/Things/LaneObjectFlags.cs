namespace Game;

/// <summary>Checks that a template is allowed to fail.</summary>
[Flags]
public enum LaneObjectFlags
{
    None = 0,
    MultipleShadows = 2,
    AllowDefaultSizeCollider = 4,
    AllowSmallCollider = 8,
    AllowColliderVsMeshVolumeDifference = 16,
    NoCollider = 32,
    IgnoreWrongWidth = 64,
    IgnoreWrongHeight = 128,
    AllowDisabledCollider = 256,
    NoAutomaticShadow = 512,
    IgnoreColliderBottomMismatch = 1024,
    AllowMultipleRampColliders = 2048,
    IgnoreBadRampColliderPivot = 4096,
    AllowedRotatedColliderUnderMyColliderHolder = 8192,
    Dummy = 1073741824,
}
