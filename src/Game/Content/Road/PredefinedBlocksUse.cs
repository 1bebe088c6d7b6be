/*
 * Keeps three states where a bool has two, so having stopped differs from never having started.
 */
namespace Game;

public enum PredefinedBlocksUse : byte { No, Yes, StoppedUsing }
