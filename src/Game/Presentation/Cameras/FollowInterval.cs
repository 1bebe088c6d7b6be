/*
 * Says what renews an axis's target after Begin: Follow, Trigger, or neither of them.
 */
namespace Game;

public enum FollowInterval { Automatic, Triggered, Manual }
