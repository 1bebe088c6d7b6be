using System.Text;

namespace Game.Tests;

/// <summary>The game's own content with one file written anew, or without it.</summary>
internal sealed class ChangedContent(string path, string? text) : ContentSource
{
    /// <summary>Nobody looks for the server.</summary>
    public static ChangedContent Offline =>
        new("resources/RUdeza/Features.asset", """{ "type": "FeatureOnOff", "networking": false }""");

    private readonly ContentSource own = TestHost.Content;

    public override IEnumerable<string> List(string folder) => own.List(folder).Where(file => text is not null || file != path);
    public override byte[]? Read(string file) => file != path ? own.Read(file) : text is null ? null : Encoding.UTF8.GetBytes(text);
}
