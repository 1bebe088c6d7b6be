namespace Game;

/// <summary>Puts a text of the translations into the text component beside it, and a new one when the language changes.</summary>
public class LocalizationUIElement : Component
{
    /// <summary>Without an id the component keeps the text that it has.</summary>
    public TextId id;
    /// <summary>What code writes through <see cref="text"/> gets blanks between its thousands.</summary>
    public bool isANumber;

    private int currentLang;

    /// <summary>The text as it stands there, with marks.</summary>
    public string text
    {
        get => RichText?.Text ?? "";
        set
        {
            if (RichText is { } rich) rich.Text = isANumber ? Tools.addNumberSpacing(value) : value;
        }
    }

    private IText? RichText => (IText?)Node.Get<UiText>().Live() ?? Node.Get<WorldText>().Live();

    /// <summary>Does nothing while the language is the one of the last time, unless it is forced.</summary>
    public void refresh(bool force = false)
    {
        if (LocalizationTable.instance is not { } table || table.loadedLang == currentLang && !force) return;
        currentLang = table.loadedLang;
        if (id == TextId.loc_none || (RichText ?? Node.Get<IText>()) is not { } shown) return;
        shown.Text = LocalizationTable.Get(id);
        if (shown.Text.Length == 0 || shown.Text == id.ToString())
            Log.Warn(Node.Path + " has no text for " + id + " in " + table.GetLanguageKey(currentLang) + ".");
    }

    protected override void OnEnable() => refresh(force: true);
    protected override void OnStart() => refresh();

    // Nothing in the game calls these yet.

    public float fontSize
    {
        get => RichText?.FontSize ?? 0;
        set
        {
            if (RichText is { } rich) rich.FontSize = value;
        }
    }

    /// <summary>Holds for texts of the interface; those in the world stay as they are.</summary>
    public TextAlign alignment
    {
        get => Node.Get<UiText>().Live()?.Align ?? TextAlign.Left;
        set
        {
            if (Node.Get<UiText>().Live() is UiText rich) rich.Align = value;
        }
    }

    /// <summary>Controls and movements can call this by its name.</summary>
    public void SetText(string value) => text = value;
}
