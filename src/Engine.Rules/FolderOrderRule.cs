using System.Collections.Generic;
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Engine.Rules;

/// <summary>Folders depend downwards only, in the order that docs/architecture.md gives.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class FolderOrderRule : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor Rule = new(
        "ENG003", "Type from a folder above",
        "{0} lies in {1}, above {2}: turn the call round, or move what is shared down",
        "Design", DiagnosticSeverity.Error, isEnabledByDefault: true);

    /// <summary>By project and folder; the higher may use the lower. Folders that are not named lie above all others.</summary>
    private static readonly ImmutableDictionary<string, int> Levels = ImmutableDictionary.CreateRange(new Dictionary<string, int>
    {
        ["Engine/Services"] = 0, ["Engine/Time"] = 1, ["Engine/Scene"] = 2,
        ["Engine/Routines"] = 3, ["Engine/Input"] = 3, ["Engine/Content"] = 3,
        ["Engine/Audio"] = 4, ["Engine/Drawing"] = 4,
        ["Engine/Physics"] = 5, ["Engine/Animation"] = 5, ["Engine/Particles"] = 5, ["Engine/Cameras"] = 5,
        ["Engine/Interface"] = 6, ["Engine/Gui"] = 7,
        ["Game/Core"] = 0,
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
        if (context.SemanticModel.GetSymbolInfo(context.Node).Symbol is not INamedTypeSymbol { DeclaringSyntaxReferences: { Length: > 0 } files } type)
            return;
        string lowest = "";
        int least = int.MaxValue;
        // A type whose parts lie in several folders belongs to the lowest of them.
        foreach (SyntaxReference file in files)
        {
            if (FolderOf(file.SyntaxTree) is not { } folder) continue;
            int at = Levels.TryGetValue(folder, out int known) ? known : int.MaxValue - 1;
            if (at < least) (least, lowest) = (at, folder);
        }
        if (lowest.Length > 0 && least > level) context.ReportDiagnostic(Diagnostic.Create(Rule, context.Node.GetLocation(), type.Name, lowest, own));
    }

    /// <summary>The project and its folder, such as "Engine/Scene".</summary>
    private static string? FolderOf(SyntaxTree tree)
    {
        string[] parts = tree.FilePath.Replace('\\', '/').Split('/');
        int source = System.Array.LastIndexOf(parts, "src");
        return source >= 0 && source + 3 < parts.Length ? parts[source + 1] + "/" + parts[source + 2] : null;
    }
}
