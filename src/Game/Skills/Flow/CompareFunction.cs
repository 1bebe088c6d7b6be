/*
 * Names the comparisons for ConditionalCheck, where Disabled, the default, and Never both give
 * false.
 */
namespace Varnel.Skills;

public enum CompareFunction { Disabled, Never, Less, Equal, LessEqual, Greater, NotEqual, GreaterEqual, Always }
