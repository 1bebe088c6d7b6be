/*
 * Names the themes that sites belong to; None, being 0, is what an unset SiteInfo holds.
 */
namespace Game;

public enum Theme : byte { None, MiniScene, Highway, Mountains }
