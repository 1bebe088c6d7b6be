namespace Game;

/// <summary>Tells how it all began, a picture for each tap.</summary>
public sealed class UiCanvas_IntroComic : GUIPanel
{
    /// <summary>In the order of the story, hidden at first.</summary>
    public Node[] ComicImages = [];

    private int nextPicture;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) { }

    public override void show() => PanelClicked();

    public void PanelClicked()
    {
        if (nextPicture < ComicImages.Length) ComicImages[nextPicture].Active = true;
        else Close(false, false);
        nextPicture++;
    }
}
