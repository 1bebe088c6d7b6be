/*
 * Lists four ways to change a stat; Increment is the default, 0.
 */
namespace Varnel.Skills;

public enum ModifyStatAction { Increment, Set, Multiply, Divide }
