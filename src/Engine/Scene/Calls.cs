using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Calls of public methods whose names stand in content.</summary>
public static class Calls
{
    private static readonly ConcurrentDictionary<(Type, string), MethodInfo[]> Known = new();

    /// <summary>Calls the public method of that name whose parameters take the arguments. Numbers fit all kinds of numbers.</summary>
    public static CallResult Invoke(Component component, string method, params ReadOnlySpan<object?> args)
    {
        MethodInfo? best = null;
        int bestFit = 0, equals = 0;
        foreach (MethodInfo candidate in Named(component, method))
        {
            int fit = Fit(candidate.GetParameters(), args);
            if (fit == 0 || fit < bestFit) continue;
            equals = fit > bestFit ? 1 : equals + 1;
            (best, bestFit) = (candidate, fit);
        }
        if (best is null) return CallResult.Missing;
        if (equals > 1) return CallResult.Ambiguous;

        ParameterInfo[] parameters = best.GetParameters();
        object?[] values = new object?[args.Length];
        for (int i = 0; i < values.Length; i++) values[i] = Convert(args[i], parameters[i].ParameterType);
        best.Invoke(component, BindingFlags.DoNotWrapExceptions, null, values, null);
        return CallResult.Done;
    }

    /// <summary>The one public method of that name, for callers that make the arguments to suit it.</summary>
    public static CallResult Find(Component component, string method, out MethodInfo? found)
    {
        MethodInfo[] named = Named(component, method);
        found = named.Length == 1 ? named[0] : null;
        return named.Length switch { 0 => CallResult.Missing, 1 => CallResult.Done, _ => CallResult.Ambiguous };
    }

    private static MethodInfo[] Named(Component component, string method) =>
        Known.GetOrAdd((component.GetType(), method), static key =>
        [
            .. key.Item1.GetMethods(BindingFlags.Instance | BindingFlags.Public)
                .Where(m => m.Name == key.Item2 && !m.ContainsGenericParameters)
                // Of methods that hide each other only the last one can be meant.
                .GroupBy(static m => string.Join(',', m.GetParameters().Select(static p => p.ParameterType)))
                .Select(static same => same.MaxBy(static m => Depth(m.DeclaringType))!),
        ]);

    private static int Depth(Type? type) => type is null ? 0 : 1 + Depth(type.BaseType);

    /// <summary>0 for arguments that do not fit, 2 when all fit as they are, 1 when numbers have to change their kind.</summary>
    private static int Fit(ParameterInfo[] parameters, ReadOnlySpan<object?> args)
    {
        if (parameters.Length != args.Length) return 0;
        int fit = 2;
        for (int i = 0; i < args.Length; i++)
        {
            Type type = parameters[i].ParameterType;
            if (args[i] is { } arg ? type.IsInstanceOfType(arg) : !type.IsValueType || Nullable.GetUnderlyingType(type) is not null)
                continue;
            if (!IsNumber(args[i]?.GetType()) || !IsNumber(type)) return 0;
            fit = 1;
        }
        return fit;
    }

    private static bool IsNumber(Type? type) =>
        type is { IsEnum: false } && Type.GetTypeCode(type) is >= TypeCode.SByte and <= TypeCode.Decimal;

    private static object? Convert(object? value, Type type) =>
        value is null || type.IsInstanceOfType(value) ? value : System.Convert.ChangeType(value, type, CultureInfo.InvariantCulture);
}
