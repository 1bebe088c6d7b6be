/*
 * Tells which colour an AbTestValue_Color carries; new values go before MAX.
 */
namespace Game;

public enum AbTestColorType { None, ObjectRandomizeColorPalette, MAX }
