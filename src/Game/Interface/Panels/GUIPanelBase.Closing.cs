namespace Varnel.Base;

public abstract partial class GUIPanelBase
{
    /// <summary>The panel is on its way out.</summary>
    public bool isClosing { get; private set; }

    public void Close(bool immediate, bool destroyBackground) =>
        GUIPanels.instance.Live()?.CloseGUIPanel(id, immediate, destroyBackground);

    /// <summary>For the manager: begins the closing animation, or destroys the panel where there is none.</summary>
    public void CloseInternal(bool immediate, bool destroyBackground)
    {
        if (isClosing) return;
        SetDestroyBackgroundOnClose(destroyBackground);
        isClosing = true;
        if (!rayCastAlwaysEnabled && Node.Get<Raycaster>().Live() is { } raycaster) raycaster.Enabled = false;
        OnCloseStarted();
        // A hidden panel shows no animation, and would never come to its end.
        if (immediate || !Node.ActiveInTree || FindAnimation().Live()?.PlayCloseAnimation() != true)
            GUIPanels.instance.Live()?.DestroyPanel(this);
        if (darkening == null) darkening = Node.Child("Darkening");
        if (darkening.Live()?.Get<ClipPlayer>().Live() is { } light) Lighten(light);
    }

    /// <summary>A darkness that has not quite come yet goes from where it is.</summary>
    private static void Lighten(ClipPlayer light)
    {
        float dark = light.Node.Get<CanvasGroup>().Live()?.Alpha ?? 1;
        light.Play("Lighten");
        light.Time = (1 - dark) * (float)light.Duration;
    }

    /// <summary>The closing animation has ended.</summary>
    public void AnimatorEventCall()
    {
        OnCloseAnimationDone();
        GUIPanels.instance.Live()?.DestroyPanel(this);
    }

    /// <summary>For the manager: the panel was hidden, and comes back as it came.</summary>
    public void OpenAgain() => FindAnimation().Live()?.PlayOpenAnimation();

    private UIPanelAnimatorHelper? FindAnimation()
    {
        if (Node.Get<UIPanelAnimatorHelper>().Live() is { } own) return own;
        for (int i = 0; i < Node.ChildCount; i++)
            if (Node.Child(i).Get<UIPanelAnimatorHelper>().Live() is { } found) return found;
        return null;
    }
}
