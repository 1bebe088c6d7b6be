namespace Engine;

/// <summary>A line of text that the player types. It takes the keyboard while it is selected.</summary>
public sealed class InputField : Control, IPointerClick, ISelect, IDeselect, IUpdateSelected
{
    private TextCaret caret;

    public event Action<string>? Changed;

    public string Text { get; set => Change(ref field, value, Changed); } = "";

    /// <summary>Shows the text.</summary>
    public TextGraphic? Label { get; set; }
    /// <summary>Stands behind the last character before the place of writing; seen while the field is selected.</summary>
    public UiRect? Caret { get; set; }

    public void OnPointerClick(PointerEvent e)
    {
        if (EventSystem.Current != null) EventSystem.Current.Selected = Node;
    }

    public void OnSelect(PointerEvent e)
    {
        caret.MoveToEnd(Text);
        ShowCaret(true);
    }

    public void OnDeselect(PointerEvent e) => ShowCaret(false);

    public void OnUpdateSelected(PointerEvent e)
    {
        int before = caret.At;
        Text = caret.Edit(Text);
        if (caret.At != before) ShowCaret(true);
        if (Input.Down(Key.Enter) && EventSystem.Current != null) EventSystem.Current.Selected = null;
    }

    private protected override void Show()
    {
        if (Label != null) Label.Text = Text;
    }

    private void ShowCaret(bool on)
    {
        if (Caret == null) return;
        Caret.Node.Active = on;
        if (!on || Label == null) return;
        // Blanks at the end of a text have no width of their own.
        float behind = Label.Width(Text[..caret.At] + "|") - Label.Width("|");
        Caret.AnchoredPosition = Caret.AnchoredPosition with { X = behind };
    }
}
