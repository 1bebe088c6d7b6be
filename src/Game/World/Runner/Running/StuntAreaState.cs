/*
 * Says whether stunts are possible; anything but No blocks SuperHero changers.
 */
namespace Game;

public enum StuntAreaState : byte { No, Yes, WaitingForLateAnalytics }
