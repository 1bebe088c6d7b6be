using System.Collections.Generic;
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Engine.Rules;

/// <summary>
/// Folders depend downwards only, in the order that docs/architecture.md gives. What is used without a name, as by an indexer, is not seen.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class FolderOrderRule : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor Rule = new(
        "ENG003", "Name from a folder above",
        "{0} lies in {1}, above {2}: move what is shared down, override or declare it partial",
        "Design", DiagnosticSeverity.Error, isEnabledByDefault: true);

    /// <summary>By project and folder; the higher may use the lower. Folders that are not named lie above all others.</summary>
    private static readonly ImmutableDictionary<string, int> Levels = ImmutableDictionary.CreateRange(new Dictionary<string, int>
    {
        ["Engine/Services"] = 0, ["Engine/Time"] = 1, ["Engine/Scene"] = 2,
        ["Engine/Routines"] = 3, ["Engine/Input"] = 3, ["Engine/Content"] = 3,
        ["Engine/Audio"] = 4, ["Engine/Drawing"] = 4,
        ["Engine/Physics"] = 5, ["Engine/Animation"] = 5, ["Engine/Particles"] = 5, ["Engine/Cameras"] = 5,
        ["Engine/Interface"] = 6, ["Engine/Gui"] = 7,
        ["Game/Core"] = 0, ["Game/Skills"] = 1, ["Game/Content"] = 2, ["Game/Progress"] = 3, ["Game/Online"] = 4,
        ["Game/Presentation"] = 5, ["Game/Interface"] = 6, ["Game/World"] = 7, ["Game/Screens"] = 8, ["Game/App"] = 9, ["Game/Checks"] = 10,
    });

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSyntaxNodeAction(Check, SyntaxKind.IdentifierName, SyntaxKind.GenericName);
    }

    private static void Check(SyntaxNodeAnalysisContext context)
    {
        string? own = FolderOf(context.Node.SyntaxTree);
        if (own is null || !Levels.TryGetValue(own, out int level)) return;
        if (Declared(context.SemanticModel.GetSymbolInfo(context.Node).Symbol) is not { } symbol) return;
        string project = own.Substring(0, own.IndexOf('/') + 1), lowest = "";
        int least = int.MaxValue;
        // What is declared in several folders belongs to the lowest of them.
        foreach (SyntaxReference file in symbol.DeclaringSyntaxReferences)
        {
            if (FolderOf(file.SyntaxTree) is not { } folder || !folder.StartsWith(project, System.StringComparison.Ordinal)) continue;
            int at = Levels.TryGetValue(folder, out int known) ? known : int.MaxValue - 1;
            if (at < least) (least, lowest) = (at, folder);
        }
        if (lowest.Length > 0 && least > level) context.ReportDiagnostic(Diagnostic.Create(Rule, context.Node.GetLocation(), symbol.Name, lowest, own));
    }

    /// <summary>The type or member whose place counts: of an override what it overrides, of a partial member its declaration.</summary>
    private static ISymbol? Declared(ISymbol? symbol)
    {
        switch (symbol)
        {
            case IMethodSymbol { MethodKind: MethodKind.LocalFunction }: return null;
            case IMethodSymbol method:
                method = method.ReducedFrom ?? method;
                while (method.OverriddenMethod is { DeclaringSyntaxReferences.Length: > 0 } overridden) method = overridden;
                return method.PartialDefinitionPart ?? method;
            case IPropertySymbol property:
                while (property.OverriddenProperty is { DeclaringSyntaxReferences.Length: > 0 } overridden) property = overridden;
                return property.PartialDefinitionPart ?? property;
            case INamedTypeSymbol or IFieldSymbol or IEventSymbol: return symbol;
            default: return null;
        }
    }

    /// <summary>The project and its folder, such as "Engine/Scene".</summary>
    private static string? FolderOf(SyntaxTree tree)
    {
        string[] parts = tree.FilePath.Replace('\\', '/').Split('/');
        int source = System.Array.LastIndexOf(parts, "src");
        return source >= 0 && source + 3 < parts.Length ? parts[source + 1] + "/" + parts[source + 2] : null;
    }
}
