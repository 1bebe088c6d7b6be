/*
 * Copies a template button for each language of the table and marks the loaded one with another
 * sprite. Buttons count from 0, but loadedLang and langIndexChanged count from 1, so 1 is added
 * wherever the two meet.
 */
namespace Game;

/// <summary>A button for each language.</summary>
public sealed class LanguageSelect : Component
{
    public UiRect SelectButtonsHolder = null!;
    public UiRect SelectButtonTempalte = null!;
    public Sprite SelectedImage = null!;
    public Sprite UnselectedImage = null!;

    /// <summary>Gets the argument of the button, which counts the languages from 0.</summary>
    public void LanguageSelected(string? argument)
    {
        if (!int.TryParse(argument, NumberStyles.Integer, CultureInfo.InvariantCulture, out int index)) return;
        // Button 2 asks for language 3. A click on the loaded language changes no setting.
        if (index + 1 != LocalizationTable.instance?.loadedLang) Settings.instance!.langIndexChanged(index + 1);
        MarkLoaded();
    }

    protected override void OnCreate()
    {
        if (LocalizationTable.instance is not { } table) return;
        for (int i = 0; i < table.listLanguages.Count; i++)
        {
            Node button = SelectButtonTempalte.Node.Copy(SelectButtonsHolder.Node);
            button.Get<InputListener>()!.SetArg1(ByteOrderUtil.IntToText(i));
            button.Child(0).Get<UiText>()!.Text = table.listLanguageNativeNames[i];
            button.Active = true;
        }
        MarkLoaded();
    }

    private void MarkLoaded()
    {
        Node buttons = SelectButtonsHolder.Node;
        // Child i is compared with language i + 1, so the holder's children must keep the order of
        // the list.
        for (int i = 0; i < buttons.ChildCount; i++)
            buttons.Child(i).Get<Image>()!.Sprite = LocalizationTable.instance?.loadedLang == i + 1 ? SelectedImage : UnselectedImage;
    }
}
