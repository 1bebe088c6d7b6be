namespace Engine;

/// <summary>Something wrong in the content and its place, in the form that editors and build servers jump to.</summary>
internal sealed record ContentFault(string File, int Line, int Column, string Code, string Text)
{
    /// <summary>The path that the content names and does not have, or the class and field of a reference that it does not set.</summary>
    public string? Missing { get; init; }
    public bool IsWarning { get; init; }
    /// <summary>The list of what is still to come covers it.</summary>
    public bool IsExcused { get; init; }

    public static ContentFault From(DocException e) => new(e.File, e.Line, e.Column, e.Code, e.Reason) { Missing = e.Missing };

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"{File}({Line},{Column}): {(IsWarning ? "warning" : "error")} {Code}: {Text}");
}
