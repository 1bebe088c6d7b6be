/*
 * Names the moves that TrialRunner.Do carries out; Run and Slide take the same path there and
 * differ only in the sliding flag.
 */
namespace Game;

internal enum TrialMove { Run, Jump, Left, Right, Slide }
