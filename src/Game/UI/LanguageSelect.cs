namespace Game;

/// <summary>A button for each language.</summary>
public sealed partial class LanguageSelect : Component
{
    public UiRect SelectButtonsHolder = null!;
    public UiRect SelectButtonTempalte = null!;
    public Sprite SelectedImage = null!;
    public Sprite UnselectedImage = null!;

    /// <summary>Gets the argument of the button, which counts the languages from 0.</summary>
    public void LanguageSelected(string? argument) => NotYet.Say();
}
