namespace Varnel.Base;

/// <summary>Base of all panels of the interface.</summary>
public abstract partial class GUIPanelBase : Component
{
    /// <summary>Opens over the open panels instead of closing them.</summary>
    public bool dialogPanel;
    /// <summary>Fitted to the part of the picture that nothing covers.</summary>
    public UiRect? ResizableContent;
    /// <summary>Rescaled with the content.</summary>
    public Node[] ScaleWithScreenSizeChange = [];
    public Vector3 startPos;
    /// <summary>A click beside the panel acts as the back key.</summary>
    public bool addPanelCloser;
    /// <summary>The panel takes touches whatever lies above it.</summary>
    public bool rayCastAlwaysEnabled;
    public InputListener? closeButton;
    public PanelInteraction panelInteraction;
    public bool disableInputsWhenOpened;
    public Node? darkening;
    /// <summary>Seconds without input after the opening; negative for the usual ones.</summary>
    public float overrideInputDisableDelay = -1;
    /// <summary>Has no effect yet.</summary>
    public GUIPanelFlags guiPanelFlags;

    /// <summary>Which panel this is, written by the manager. The button that closes it hands the number over.</summary>
    public PanelId panelType
    {
        get;
        set
        {
            field = value;
            closeButton.Live()?.SetArg1(ByteOrderUtil.IntToText((int)value));
        }
    }

    /// <summary>What the opening call gave along.</summary>
    public Node? linkedItem { get; set; }
    public Node myTransform { get; private set; } = null!;

    /// <summary>The number of the request that opened the panel.</summary>
    public int id { get; set; }

    public abstract void init(object?[]? args, BundleLoadRequest[]? linkedLoads);
    public abstract void show();
    public abstract void updateUI(PanelUpdateKind kind);
    public abstract void OnCloseStarted();
    public abstract void OnPanelDestroyed();
    public abstract void OnCloseAnimationDone();
    public virtual void closeButton_Clicked() { }
    public virtual void SetDestroyBackgroundOnClose(bool destroyBackground) { }

    protected override void OnCreate()
    {
        myTransform = Node;
        if (Node.Get<UiRect>() != null) Node.LocalPosition = startPos;
        else Node.Position = startPos;
    }

    protected override void OnDestroy()
    {
        GUIPanels.instance.Live()?.Forget(this);
        OnPanelDestroyed();
    }
}
