/*
 * Names the tests that Condition.Holds can make.
 */
namespace Engine;

internal enum Comparison { Equal, Unequal, Less, Greater }
