namespace Engine;

/// <summary>The place in a line of text where the keyboard writes.</summary>
internal struct TextCaret
{
    public int At { get; private set; }

    public void MoveToEnd(string text) => At = text.Length;

    /// <summary>The text after what was typed in this frame.</summary>
    public string Edit(string text)
    {
        InputTurns input = InputTurns.Current;
        At = Math.Min(At, text.Length);
        if (input.Typed.Length > 0)
        {
            text = text.Insert(At, input.Typed);
            At += input.Typed.Length;
        }
        if (input.Strikes(Key.Left)) At = Before(text);
        if (input.Strikes(Key.Right)) At = After(text);
        if (input.Strikes(Key.Home)) At = 0;
        if (input.Strikes(Key.End)) At = text.Length;
        if (input.Strikes(Key.Delete)) text = text.Remove(At, After(text) - At);
        if (input.Strikes(Key.Backspace))
        {
            int from = Before(text);
            text = text.Remove(from, At - from);
            At = from;
        }
        return text;
    }

    // Characters outside the basic plane take two places and must not be torn apart.
    private readonly int Before(string text) => At == 0 ? 0 : At - (At > 1 && char.IsSurrogatePair(text, At - 2) ? 2 : 1);
    private readonly int After(string text) => At == text.Length ? At : At + (char.IsSurrogatePair(text, At) ? 2 : 1);
}
