/*
 * Reports each float, double, decimal, DateTime or Numerics vector that an interpolated string
 * would turn into text by the current culture. Initialize has Roslyn call Check for every
 * interpolated string; Check asks the semantic model what the string becomes and, only if that is
 * a string, goes through its holes. Nothing is kept between calls, which concurrent execution
 * relies on.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Engine.Rules;

/// <summary>A fraction in an interpolated string is written in the player's culture, with a comma for many of them.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class InvariantNumberRule : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor Rule = new(
        "ENG002", "Number text in the player's culture",
        "'{0}' is written in the player's culture: use string.Create(CultureInfo.InvariantCulture, ...)",
        "Correctness", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSyntaxNodeAction(Check, SyntaxKind.InterpolatedStringExpression);
    }

    private static void Check(SyntaxNodeAnalysisContext context)
    {
        // Strings that are added up become what their sum becomes.
        SyntaxNode whole = context.Node;
        while (whole.Parent is BinaryExpressionSyntax { RawKind: (int)SyntaxKind.AddExpression } sum) whole = sum;
        // Given to string.Create, the text converts to an interpolated string handler and not to
        // string, so the form that the message recommends passes here.
        if (context.SemanticModel.GetTypeInfo(whole).ConvertedType?.SpecialType != SpecialType.System_String) return;
        foreach (InterpolatedStringContentSyntax part in ((InterpolatedStringExpressionSyntax)context.Node).Contents)
        {
            if (part is not InterpolationSyntax hole) continue;
            ITypeSymbol? type = context.SemanticModel.GetTypeInfo(hole.Expression).Type;
            // Whole numbers pass. With a float x and an int n, $"{x:0.0} of {n}" is reported once,
            // at {x:0.0}, and the message names x.
            bool fraction = type?.SpecialType is SpecialType.System_Single or SpecialType.System_Double
                or SpecialType.System_Decimal or SpecialType.System_DateTime
                || type is { Name: "Vector2" or "Vector3" or "Vector4" or "Quaternion", ContainingNamespace.Name: "Numerics" };
            if (fraction) context.ReportDiagnostic(Diagnostic.Create(Rule, hole.GetLocation(), hole.Expression.ToString()));
        }
    }
}
