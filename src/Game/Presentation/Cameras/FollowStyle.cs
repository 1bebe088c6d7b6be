/*
 * Says how Follow moves CurrentValue: not at all, at once, or by at most Smoothening * Time.Delta.
 */
namespace Game;

public enum FollowStyle { Off, Instant, Smooth }
