/*
 * Tells which count the sign shows; coins are written only under Coins.
 */
namespace Game;

public enum TopLeftResource { Coins, Stunts }
