/*
 * UnKnown stands first and has the value 0, so an unset field holds it.
 */
namespace Game;

public enum DeviceType { UnKnown, Window, Android, Ios, Mac, Devtools }
