/*
 * Compares a parameter's present value, on the left, with a fixed one: Less with 3 holds for 2,
 * not for 3.
 */
namespace Engine;

/// <summary>What a transition asks of a parameter.</summary>
internal readonly record struct Condition(int Parameter, Comparison Comparison, double Value)
{
    public bool Holds(double now) => Comparison switch
    {
        Comparison.Equal => now == Value,
        Comparison.Unequal => now != Value,
        Comparison.Less => now < Value,
        _ => now > Value,
    };
}
