/*
 * Marks block contents as bits; BlockTemplate.CanBeMirrored refuses blocks with
 * ContainsSidewaysMoving or DisableMirroring.
 */
namespace Game;

[Flags]
public enum BlockFlags
{
    None = 0,
    ContainsMoving = 2,
    ContainsSidewaysMoving = 4,
    DisableMirroring = 8,
    StuntLanesOnly = 16,
    // Has no effect yet.
    AllowLongTransitionBlock = 32,
    COUNT = 33,
}
