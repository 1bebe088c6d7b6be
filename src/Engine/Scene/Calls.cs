namespace Engine;

/// <summary>Calls of public methods whose names stand in content.</summary>
public static class Calls
{
    /// <summary>Calls the public method of that name whose parameters take the arguments.</summary>
    public static CallResult Invoke(Component component, string method, params ReadOnlySpan<object?> args) => throw new NotImplementedException();
}
