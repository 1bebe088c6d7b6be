namespace Engine;

/// <summary>A choice from a list that opens below the control.</summary>
public sealed class Dropdown : PressControl, ISelect, IDeselect
{
    private readonly List<Node> items = [];

    public event Action<int>? Changed;

    public string[] Options
    {
        get;
        set
        {
            field = value;
            if (!Ready) return;
            Value = Value;
            Show();
        }
    } = [];

    /// <summary>The number of the chosen option.</summary>
    public int Value
    {
        get;
        set => Change(ref field, Ready ? Math.Clamp(value, 0, Math.Max(Options.Length - 1, 0)) : value, Changed);
    }

    /// <summary>Shows the chosen option.</summary>
    public TextGraphic? Label { get; set; }
    /// <summary>Active while the list is open. It hangs below the control, so that a press on it keeps the control selected.</summary>
    public Node? List { get; set; }
    /// <summary>The inactive model of one option in the list, with a text on it or below.</summary>
    public Button? Item { get; set; }

    public void OnSelect(PointerEvent e) { }
    public void OnDeselect(PointerEvent e) => Close();

    private protected override void Click()
    {
        if (items.Count > 0) Close();
        else Open();
    }

    private protected override void Show()
    {
        if (Label != null) Label.Text = Value < Options.Length ? Options[Value] : "";
    }

    private protected override void RunningChanged(bool running)
    {
        base.RunningChanged(running);
        if (!running) Close();
    }

    private void Open()
    {
        if (List == null || Item == null) return;
        List.Active = true;
        for (int i = 0; i < Options.Length; i++)
        {
            int option = i;
            Node item = Item.Node.Copy(Item.Node.Parent);
            item.Active = true;
            TextGraphic? text = item.GetBelow<TextGraphic>();
            if (text != null) text.Text = Options[i];
            item.Get<Button>()!.Clicked += () => Choose(option);
            items.Add(item);
        }
        if (EventSystem.Current != null) EventSystem.Current.Selected = Node;
    }

    private void Choose(int option)
    {
        Close();
        Value = option;
    }

    private void Close()
    {
        if (items.Count == 0) return;
        foreach (Node item in items) item.Remove();
        items.Clear();
        if (List != null) List.Active = false;
    }
}
