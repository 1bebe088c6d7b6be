namespace Engine;

/// <summary>What all four kinds of text share.</summary>
public interface IText
{
    string Text { get; set; }
    float FontSize { get; set; }
    TextAlign Align { get; set; }

    /// <summary>The main font when none is set.</summary>
    Font? Font { get; set; }

    /// <summary>How wide the text is on one line, in units.</summary>
    float Width(string text);
}
