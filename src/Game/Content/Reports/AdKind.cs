/*
 * Tells a video ad from an interstitial; None, being 0, is the default.
 */
namespace Game;

public enum AdKind : byte { None, video, interstitial }
