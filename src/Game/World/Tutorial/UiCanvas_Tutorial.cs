namespace Game;

/// <summary>
/// What the tutorial shows over a run: the move to make, or an explanation that the player closes. The tutorial system decides
/// when it opens and what becomes of the time.
/// </summary>
public sealed partial class UiCanvas_Tutorial : GUIPanel
{
    /// <summary>The height of hints for who flies on his scooter: below him, since there is no room above.</summary>
    private const float BelowRider = -300;

    /// <summary>The hand, whose first child is drawn.</summary>
    public Animator TutorialHand = null!;
    /// <summary>The hint for a jump. The first text on it or below it is shown only on request.</summary>
    public UiRect SwipeUp = null!;
    public UiRect SwipeDown = null!;
    public UiRect SwipeLeft = null!;
    public UiRect SwipeRight = null!;
    public UiRect GloveInfo = null!;
    public UiRect CollectableInfo = null!;
    public UiRect GlideInfo = null!;
    public UiRect StuntInfo = null!;
    /// <summary>Explains letters. The second child of its third child shows one.</summary>
    public UiRect LetterInfo = null!;
    public Image PanelDarken = null!;
    /// <summary>Has no effect.</summary>
    public UIPanelAnimatorHelper? panelAnimator;

    public TutorialType tutorialType { get; private set; }

    public static object?[] GetArgs(TutorialType type) => [type];

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        HideAll();
        if (args is null) return;
        tutorialType = (TutorialType)args[0]!;
        switch (tutorialType)
        {
            case TutorialType.Movement: ShowMovementHint(); return;
            case TutorialType.Glove: ShowGloveInfo(); break;
            case TutorialType.CollectHammer: ShowCollectableInfo(); break;
            case TutorialType.Stunt: ShowStuntInfo(); break;
            case TutorialType.CollectLetter: break;
            default: return;
        }
        TutorialSystem tutorial = TutorialSystem.GetOrCreateInstance();
        tutorial.tutorialCanvas = this;
        tutorial.waitForTutorialPanel = true;
    }

    public void ShowSwipeLeft() => SwipeLeft.Node.Active = true;
    public void ShowSwipeRight() => SwipeRight.Node.Active = true;
    public void ShowSwipeDown() => SwipeDown.Node.Active = true;

    public void ShowSwipeUp(bool showText)
    {
        SwipeUp.Node.Active = true;
        SwipeUp.Node.GetBelow<UiText>(inactive: true)!.Node.Active = showText;
        if (showText) ShowDarken();
    }

    public void ShowGloveInfo() => Show(GloveInfo, shown: true);
    public void HideGloveInfo() => Show(GloveInfo, shown: false);
    public void ShowCollectableInfo() => Show(CollectableInfo, shown: true);
    public void HideCollectableInfo() => Show(CollectableInfo, shown: false);
    public void ShowGlideInfo() => Show(GlideInfo, shown: true);
    public void HideGlideInfo() => Show(GlideInfo, shown: false);
    public void ShowStuntInfo() => Show(StuntInfo, shown: true);
    public void HideStuntInfo() => Show(StuntInfo, shown: false);
    public void HideLetterInfo() => Show(LetterInfo, shown: false);

    public void ShowLetterInfo(string letter)
    {
        Show(LetterInfo, shown: true);
        LetterInfo.Node.Child(2).Child(1).Get<UiText>()!.Text = letter;
    }

    public void HideTutorialHand()
    {
        TutorialHand.Node.Child(0).LocalScale = Vector3.Zero;
        TutorialHand.Node.Active = false;
        HideDarken();
    }

    public void ShowDarken() => PanelDarken.Node.Active = true;
    public void HideDarken() => PanelDarken.Node.Active = false;

    /// <summary>Hides all but the swipes, which go with the panel.</summary>
    public void HideAll()
    {
        HideTutorialHand();
        HideGloveInfo();
        HideCollectableInfo();
        HideGlideInfo();
        HideStuntInfo();
        HideDarken();
        HideLetterInfo();
    }

    /// <summary>Shows the move to make; nothing when it was made while the panel was loading.</summary>
    private void ShowMovementHint()
    {
        if (LevelController.instance.Live()?.MainCharacterController.Live()?.BasicRunner.StuntInProgress == true)
            SwipeLeft.AnchoredPosition = SwipeRight.AnchoredPosition = new Vector2(0, BelowRider);
        switch (TutorialSystem.instance.Live()?.waitForSwipe)
        {
            case SwipeType.Left: ShowSwipeLeft(); break;
            case SwipeType.Right: ShowSwipeRight(); break;
            case SwipeType.Up: ShowSwipeUp(false); break;
            case SwipeType.Down: ShowSwipeDown(); break;
            case SwipeType.Hold: ShowGlideInfo(); break;
        }
    }

    private void Show(UiRect information, bool shown)
    {
        information.Node.Active = PanelDarken.Node.Active = shown;
        // The hold that is asked for has to reach the runner.
        PanelDarken.RaycastTarget = information != GlideInfo;
    }
}
