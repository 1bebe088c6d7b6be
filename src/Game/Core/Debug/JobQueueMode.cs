/*
 * Names the modes; MAX stands last, so its value, 4, counts those before it.
 */
namespace Game;

public enum JobQueueMode { Active, Pause, Slow, OnOff, MAX }
