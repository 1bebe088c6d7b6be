/*
 * Reports ?., ??, ??= and type or null tests that only ask for null, where the static type looked
 * at is Engine.EngineObject, derives from it or is a type parameter constrained to it. Initialize
 * hands each kind of syntax to one of three callbacks; these find the subject, let it pass if it
 * ends in a Live() call, and otherwise go through Report with the operator's sign. The callbacks
 * share no mutable state, as concurrent execution needs.
 */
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
        // CheckOperator casts what is neither a conditional access nor an assignment to a binary
        // expression, so a kind added here may need an arm there.
        context.RegisterSyntaxNodeAction(CheckOperator, SyntaxKind.ConditionalAccessExpression, SyntaxKind.CoalesceExpression,
            SyntaxKind.CoalesceAssignmentExpression);
        context.RegisterSyntaxNodeAction(CheckPattern, SyntaxKind.ConstantPattern, SyntaxKind.DeclarationPattern,
            SyntaxKind.RecursivePattern);
        context.RegisterSyntaxNodeAction(CheckType, SyntaxKind.IsExpression);
    }

    private static void CheckOperator(SyntaxNodeAnalysisContext context)
    {
        (ExpressionSyntax subject, string sign) = context.Node switch
        {
            ConditionalAccessExpressionSyntax access => (access.Expression, "?."),
            AssignmentExpressionSyntax assignment => (assignment.Left, "??="),
            _ => (((BinaryExpressionSyntax)context.Node).Left, "??"),
        };
        if (!IsLive(subject) && IsEngineObject(context.SemanticModel.GetTypeInfo(subject).Type)) Report(context, sign);
    }

    /// <summary>A pattern asks for nothing but null when it names null, no type at all, or the type that its subject has anyway.</summary>
    private static void CheckPattern(SyntaxNodeAnalysisContext context)
    {
        TypeInfo types = context.SemanticModel.GetTypeInfo(context.Node);
        // For a pattern, Type is what goes in and ConvertedType what it is narrowed to. With a
        // subject of type Node, "is { }" and "is Node n" leave both equal and count as null tests;
        // a derived type narrows and is a real type test. A literal is judged by itself, since it
        // may leave the type unchanged without being null.
        bool testsForNull = context.Node is ConstantPatternSyntax { Expression: LiteralExpressionSyntax constant }
            ? constant.IsKind(SyntaxKind.NullLiteralExpression)
            : SymbolEqualityComparer.Default.Equals(types.Type, types.ConvertedType);
        if (testsForNull && IsEngineObject(types.Type) && !IsLive(SubjectOf(context.Node))) Report(context, "is");
    }

    /// <summary>The same without a pattern: "node is Node".</summary>
    private static void CheckType(SyntaxNodeAnalysisContext context)
    {
        BinaryExpressionSyntax test = (BinaryExpressionSyntax)context.Node;
        ITypeSymbol? type = context.SemanticModel.GetTypeInfo(test.Left).Type;
        bool testsForNull = SymbolEqualityComparer.Default.Equals(type, context.SemanticModel.GetTypeInfo(test.Right).Type);
        if (testsForNull && IsEngineObject(type) && !IsLive(test.Left)) Report(context, "is");
    }

    /// <summary>What the whole pattern looks at; none for a part that looks at a member of it.</summary>
    private static ExpressionSyntax? SubjectOf(SyntaxNode pattern)
    {
        // In "is not null" a unary pattern stands between the null and the test, so the climb goes
        // through not, and, or and parentheses. At a property's subpattern it stops and gives
        // null: Live() on the outer subject does not excuse a test of its member.
        SyntaxNode? around = pattern.Parent;
        while (around is UnaryPatternSyntax or BinaryPatternSyntax or ParenthesizedPatternSyntax) around = around.Parent;
        return around switch
        {
            IsPatternExpressionSyntax test => test.Expression,
            SwitchExpressionArmSyntax { Parent: SwitchExpressionSyntax choice } => choice.GoverningExpression,
            CasePatternSwitchLabelSyntax { Parent.Parent: SwitchStatementSyntax choice } => choice.Expression,
            _ => null,
        };
    }

    private static void Report(SyntaxNodeAnalysisContext context, string sign) =>
        context.ReportDiagnostic(Diagnostic.Create(Rule, context.Node.GetLocation(), sign));

    /// <summary>
    /// Only the method's name is compared. In a?.Body.Live() the call lies behind the ?., hence the
    /// step into WhenNotNull.
    /// </summary>
    private static bool IsLive(ExpressionSyntax? subject) => subject switch
    {
        InvocationExpressionSyntax { Expression: MemberAccessExpressionSyntax { Name.Identifier.Text: "Live" } } => true,
        ConditionalAccessExpressionSyntax access => IsLive(access.WhenNotNull),
        ParenthesizedExpressionSyntax inner => IsLive(inner.Expression),
        _ => false,
    };

    private static bool IsEngineObject(ITypeSymbol? type)
    {
        // A type parameter has no base type to walk, so its constraints are asked, through others
        // if need be: T : U with U : Node counts if Node does.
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
