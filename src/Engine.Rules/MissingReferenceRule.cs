using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Engine.Rules;

/// <summary>A removed engine object still is a C# object: null operators would see it as alive.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class MissingReferenceRule : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor Rule = new(
        "ENG001", "Null operator on an engine object",
        "'{0}' does not see that an engine object was removed: compare with == or !=, or put Live() in front",
        "Correctness", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSyntaxNodeAction(Check, SyntaxKind.ConditionalAccessExpression, SyntaxKind.CoalesceExpression,
            SyntaxKind.CoalesceAssignmentExpression, SyntaxKind.IsPatternExpression);
    }

    private static void Check(SyntaxNodeAnalysisContext context)
    {
        (ExpressionSyntax? subject, string sign) = context.Node switch
        {
            ConditionalAccessExpressionSyntax access => (access.Expression, "?."),
            BinaryExpressionSyntax coalesce => (coalesce.Left, "??"),
            AssignmentExpressionSyntax assignment => (assignment.Left, "??="),
            IsPatternExpressionSyntax test when TestsForNull(test.Pattern) => (test.Expression, "is"),
            _ => (null, ""),
        };
        if (subject is null || IsLive(subject) || !IsEngineObject(context.SemanticModel.GetTypeInfo(subject).Type)) return;
        context.ReportDiagnostic(Diagnostic.Create(Rule, context.Node.GetLocation(), sign));
    }

    private static bool TestsForNull(PatternSyntax pattern) => pattern switch
    {
        ConstantPatternSyntax constant => constant.Expression.IsKind(SyntaxKind.NullLiteralExpression),
        UnaryPatternSyntax not => TestsForNull(not.Pattern),
        ParenthesizedPatternSyntax inner => TestsForNull(inner.Pattern),
        RecursivePatternSyntax recursive => recursive.Type is null,
        _ => false,
    };

    private static bool IsLive(ExpressionSyntax subject) =>
        subject is InvocationExpressionSyntax { Expression: MemberAccessExpressionSyntax { Name.Identifier.Text: "Live" } };

    private static bool IsEngineObject(ITypeSymbol? type)
    {
        if (type is ITypeParameterSymbol parameter)
        {
            foreach (ITypeSymbol constraint in parameter.ConstraintTypes)
                if (IsEngineObject(constraint)) return true;
            return false;
        }
        for (; type is not null; type = type.BaseType)
            if (type is { Name: "EngineObject", ContainingNamespace.Name: "Engine" }) return true;
        return false;
    }
}
