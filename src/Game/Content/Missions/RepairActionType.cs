/*
 * Names what a repair does to an object; None, being 0, is what an unset RepairTarget holds.
 */
namespace Game;

public enum RepairActionType : byte { None, Show, Hide, AnimateAppear, AnimateDisappear }
