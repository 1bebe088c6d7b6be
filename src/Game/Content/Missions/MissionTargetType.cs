/*
 * Decides whether the targets are climbed one by one or only the one at specificTargetIndex
 * counts.
 */
namespace Game;

public enum MissionTargetType { IncrementalTargets, SpecificTarget }
