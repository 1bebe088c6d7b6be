/*
 * Splits the parameters by kind once, on construction, so that callers can go through one kind
 * without testing each parameter. Triggers are kept as ids alone, which is all that resetting or
 * finding them takes.
 */
namespace Game;

/// <summary>The parameters of a controller, sorted by kind.</summary>
public sealed class AnimatorParameterSet(IReadOnlyList<Parameter> parameters)
{
    public Parameter[] intParams { get; } = Of(parameters, ParameterKind.Int);
    public Parameter[] floatParams { get; } = Of(parameters, ParameterKind.Float);
    public Parameter[] boolParams { get; } = Of(parameters, ParameterKind.Bool);
    public int[] triggers { get; } = Array.ConvertAll(Of(parameters, ParameterKind.Trigger), static trigger => trigger.Id);

    /// <summary>
    /// Keeps the order of the list; a kind without parameters gives an empty array, not null.
    /// </summary>
    private static Parameter[] Of(IReadOnlyList<Parameter> parameters, ParameterKind kind) =>
        [.. parameters.Where(parameter => parameter.Kind == kind)];
}
