/*
 * Gives panels their common settings, state and hooks. A concrete panel must supply the abstract
 * steps, from init to the end of closing, while closeButton_Clicked and
 * SetDestroyBackgroundOnClose do nothing unless overridden.
 */
namespace Varnel.Base;

/// <summary>Base of all panels of the interface.</summary>
public abstract partial class GUIPanelBase : Component
{
    public bool dialogPanel;
    public UiRect? ResizableContent;
    public Node[] ScaleWithScreenSizeChange = [];
    public Vector3 startPos;
    public bool addPanelCloser;
    public bool rayCastAlwaysEnabled;
    public InputListener? closeButton;
    public PanelInteraction panelInteraction;
    public bool disableInputsWhenOpened;
    public Node? darkening;
    public float overrideInputDisableDelay = -1;

    public PanelId panelType { get; set; }
    public Node? linkedItem { get; set; }
    /// <summary>
    /// Null until it is assigned, although its type says otherwise, and the compiler does not warn
    /// of a use before that.
    /// </summary>
    public Node myTransform { get; set; } = null!;
    public int id { get; set; }
    public bool isClosing { get; private set; }

    /// <summary>
    /// Either array may be null, so an implementation has to check before it reads them.
    /// </summary>
    public abstract void init(object?[]? args, BundleLoadRequest[]? linkedLoads);
    public abstract void show();
    public abstract void updateUI(PanelUpdateKind kind);
    public abstract void OnCloseStarted();
    public abstract void OnPanelDestroyed();
    public abstract void OnCloseAnimationDone();
    public virtual void closeButton_Clicked() { }
    public virtual void SetDestroyBackgroundOnClose(bool destroyBackground) { }
    public void Close(bool immediate, bool destroyBackground) => NotYet.Say();
}
