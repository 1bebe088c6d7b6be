namespace Game;

/// <summary>Puts a text of the translations into the text component beside it.</summary>
public partial class LocalizationUIElement : Component
{
    public TextId id;

    public void refresh(bool force = false) => NotYet.Say();
}
