namespace Game;

public sealed partial class UiCanvas_IntroComic : GUIPanel
{
    public void PanelClicked() => NotYet.Say();
}
