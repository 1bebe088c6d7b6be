using System.Text;

namespace Varnel.Base;

public static class TextUtil
{
    /// <summary>The builder's text; the builder is empty afterwards.</summary>
    public static string TakeText(StringBuilder builder)
    {
        string text = builder.ToString();
        builder.Clear();
        return text;
    }

    /// <summary>Cuts the prefix off; a text that is nothing else stays.</summary>
    public static string RemovePrefix(string text, string prefix) =>
        text.Length > prefix.Length && text.StartsWith(prefix, StringComparison.Ordinal) ? text[prefix.Length..] : text;

    public static string QuoteOrNull(string? text) => text is null ? "null" : "'" + text + "'";

    public static int CountChar(string text, char wanted) => text.AsSpan().Count(wanted);

    // Nothing in the game calls these yet.
    /// <summary>Calls for each piece in order. An empty last one is left out.</summary>
    public static void SplitForEach(string text, char separator, Action<string> call)
    {
        string[] pieces = text.Split(separator);
        for (int i = 0; i < pieces.Length; i++)
            if (pieces[i].Length > 0 || i < pieces.Length - 1) call(pieces[i]);
    }
}
