/*
 * Ties one repairable object to the action that a repair level applies to it.
 */
namespace Game;

public struct RepairTarget
{
    public RepairableType RepairableType;
    public RepairActionType RepairAction;
}
