/*
 * Runs the project's analyzers on small pieces of source and compares what they report with marks
 * in that source. Each test hands a rule and its files, as pairs of path and text, to Check. Check
 * compiles them in memory, insists that they compile, runs the one rule and matches the reported
 * lines with the marked ones. To cover a new case, add a line to a fixture and mark it if the rule
 * should report it.
 */
using System.Collections.Immutable;
using Engine.Rules;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Engine.Tests.Rules;

/// <summary>Each rule reports the lines that end with //! and no others.</summary>
public sealed class CompilerRuleTests
{
    /// <summary>
    /// A type test is reported if it can only ask for null, as with a Node tested for Node. Testing
    /// a Component for Camera, or an object for Node, asks for the kind and is left alone. So is
    /// anything that has passed through Live().
    /// </summary>
    [Fact]
    public Task Null_operators_do_not_judge_engine_objects() => Check(new MissingReferenceRule(), ("Fixture.cs", """
        using Engine;
        class Fixture<T> where T : Component
        {
            Node? node;
            Component? part;
            T? any;
            string? text;
            object? thing;

            void Caught()
            {
                node?.Remove(); //!
                _ = node ?? new Node("other"); //!
                node ??= new Node("other"); //!
                _ = any?.Node; //!
                _ = node is null; //!
                _ = node is not null; //!
                _ = node is { }; //!
                _ = node is Node; //!
                _ = node is not Node; //!
                _ = node is Node there; //!
                _ = node switch { null => 0, _ => 1 }; //!
            }

            void LeftAlone()
            {
                _ = node == null;
                node.Live()?.Remove();
                _ = node.Live() ?? new Node("other");
                _ = node.Live() is Node there;
                _ = text?.Length ?? 0;
                _ = text is null;
                // These ask what it is.
                _ = part is Camera;
                _ = part is Camera camera;
                _ = thing is Node other;
            }
        }
        """));

    /// <summary>
    /// A float in an interpolated string follows the current culture, so 1.5 may come out as "1,5".
    /// Integers and text pass, as does a string created with the invariant culture.
    /// </summary>
    [Fact]
    public Task Fractions_are_not_written_in_the_players_culture() => Check(new InvariantNumberRule(), ("Fixture.cs", """
        using System;
        using System.Globalization;
        class Fixture
        {
            string Caught(float part) => $"{part}"; //!
            string CaughtInSum(float part) => "a" + $"{part}"; //!
            string Whole(int count, string name) => $"{name} {count}";
            string Invariant(float part) => string.Create(CultureInfo.InvariantCulture, $"{part}");
        }
        """));

    /// <summary>
    /// The folder in the path decides what a type may use: Time may use Services, but not Scene or
    /// Host. A partial type counts as below if one of its parts is, as Shared shows. A member that
    /// exists only in a higher part, like Help, is reported, while a partial method declared in the
    /// lower part, like Answer, is not.
    /// </summary>
    [Fact]
    public Task Folders_use_only_those_below() => Check(new FolderOrderRule(),
        ("/src/Engine/Services/Log.cs", "class Log { Log? own; }"),
        ("/src/Engine/Time/Clock.cs", """
            class Clock
            {
                Log? below;
                Node? above; //!
                Host? aboveAll; //!
                Shared? partlyBelow;
            }
            """),
        ("/src/Engine/Scene/Node.cs", "class Node { Clock? below; }"),
        ("/src/Engine/Services/Shared.cs", "partial class Shared { }"),
        ("/src/Engine/Gui/Shared.Gui.cs", "partial class Shared { Node? below; }"),
        ("/src/Engine/Host/Host.cs", "class Host { Node? below; }"),
        ("/src/Game/Core/Tools.cs", """
            partial class Tools
            {
                Menu? above; //!
                void Use() => Help(); //!
                void Ask() => Answer();
                partial void Answer();
            }
            """),
        ("/src/Game/Screens/Tools.Screens.cs", "partial class Tools { void Help() { } partial void Answer() { } }"),
        ("/src/Game/Screens/Menu.cs", "class Menu { Tools? below; }"));

    private static async Task Check(DiagnosticAnalyzer rule, params (string Path, string Text)[] files)
    {
        // The runtime's own list of assembly paths, joined by the platform's path separator. It
        // lets the fixtures refer to the engine as well as to the base library.
        string platform = (string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!;
        CSharpCompilation code = CSharpCompilation.Create("Fixture",
            files.Select(static file => CSharpSyntaxTree.ParseText(file.Text, path: file.Path)),
            platform.Split(Path.PathSeparator).Select(static path => MetadataReference.CreateFromFile(path)),
            new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary, nullableContextOptions: NullableContextOptions.Enable));
        // With an unresolved type a rule might stay silent and the test would prove nothing.
        // Warnings, such as those for unused fields, are let through.
        Assert.DoesNotContain(code.GetDiagnostics(), static fault => fault.Severity == DiagnosticSeverity.Error);

        ImmutableArray<Diagnostic> faults = await code.WithAnalyzers([rule]).GetAnalyzerDiagnosticsAsync();
        // Turns each report into the full text of the line it starts on, so it can be compared
        // with the marked lines.
        IEnumerable<string> reported = faults.Select(static fault => fault.Location.SourceTree!.GetText()
            .Lines[fault.Location.GetLineSpan().StartLinePosition.Line].ToString());
        // The mark has to be the very last thing on its line.
        IEnumerable<string> marked = files.SelectMany(static file => file.Text.Split('\n'))
            .Where(static line => line.EndsWith("//!", StringComparison.Ordinal));
        // Both sides are sorted, since reports come in no fixed order. Duplicates remain, so a
        // line reported twice fails.
        Assert.Equal(marked.Order(), reported.Order());
    }
}
