/*
 * Grades blocks by difficulty; SiteTemplate sizes its allowance array by COUNT, so COUNT must stay
 * last.
 */
namespace Game;

public enum BlockDifficulty : byte { None, VeryEasy, Easy, Normal, Hard, VeryHard, COUNT }
