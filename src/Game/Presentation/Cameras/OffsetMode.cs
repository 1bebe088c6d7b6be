/*
 * Says what TargetValue adds to the target; Centered takes only the target's side of 0, times
 * OffsetValue.
 */
namespace Game;

public enum OffsetMode { NoOffset, Automatic, Fixed, Centered }
