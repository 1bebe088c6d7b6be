namespace Game;

/// <summary>Tells how it all began, a picture for each tap.</summary>
public sealed class UiCanvas_IntroComic : GUIPanel
{
    /// <summary>In the order of the story, hidden at first.</summary>
    public Node[] ComicImages = [];

    /// <summary>Asks for a tap when none comes.</summary>
    public Node TapHand = null!;

    private const float Patience = 2;

    private int nextPicture;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) { }

    public override void show() => PanelClicked();

    public void PanelClicked()
    {
        if (nextPicture < ComicImages.Length) ComicImages[nextPicture].Active = true;
        else Close(immediate: false, destroyBackground: false);
        nextPicture++;
        TapHand.Active = false;
        CancelDelay(nameof(AskForTap));
        Delay(nameof(AskForTap), Patience);
    }

    // Called by name after a delay.
    public void AskForTap() => TapHand.Active = !isClosing;
}
