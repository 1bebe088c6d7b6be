/*
 * Declares the hints of a tutorial panel, one rectangle for each swipe or info, with the hand and
 * the darkening image beside them. The Show and Hide calls hand over to NotYet.Say and leave these
 * fields alone. GetArgs is the one method that builds a result here.
 */
namespace Game;

public sealed partial class UiCanvas_Tutorial : GUIPanel
{
    /// <summary>Its first child is drawn.</summary>
    public Animator TutorialHand = null!;
    /// <summary>With a text.</summary>
    public UiRect SwipeUp = null!;
    public UiRect SwipeDown = null!;
    public UiRect SwipeLeft = null!;
    public UiRect SwipeRight = null!;
    public UiRect GloveInfo = null!;
    public UiRect CollectableInfo = null!;
    public UiRect GlideInfo = null!;
    public UiRect StuntInfo = null!;
    /// <summary>The second child of its third child shows the letter.</summary>
    public UiRect LetterInfo = null!;
    public Image PanelDarken = null!;
    /// <summary>
    /// May be null, unlike the fields above, so check it before use.
    /// </summary>
    public UIPanelAnimatorHelper? panelAnimator;

    /// <summary>
    /// Set only inside this class; until then it has the default value of TutorialType.
    /// </summary>
    public TutorialType tutorialType { get; private set; }

    /// <summary>
    /// Wraps the type in an array of one, so whoever unpacks it finds it at index 0 and must cast
    /// it back.
    /// </summary>
    public static object?[] GetArgs(TutorialType type) => [type];

    public void ShowSwipeLeft() => NotYet.Say();
    public void ShowSwipeRight() => NotYet.Say();
    public void ShowSwipeUp(bool showText) => NotYet.Say();
    public void ShowSwipeDown() => NotYet.Say();
    public void ShowGloveInfo() => NotYet.Say();
    public void HideGloveInfo() => NotYet.Say();
    public void ShowCollectableInfo() => NotYet.Say();
    public void HideCollectableInfo() => NotYet.Say();
    public void ShowGlideInfo() => NotYet.Say();
    public void HideGlideInfo() => NotYet.Say();
    public void ShowStuntInfo() => NotYet.Say();
    public void HideStuntInfo() => NotYet.Say();
    public void ShowLetterInfo(string letter) => NotYet.Say();
    public void HideLetterInfo() => NotYet.Say();
    public void ShowTutorialHand(string trigger) => NotYet.Say();
    public void HideTutorialHand() => NotYet.Say();
    public void ShowDarken() => NotYet.Say();
    public void HideDarken() => NotYet.Say();
    public void HideAll() => NotYet.Say();
}
