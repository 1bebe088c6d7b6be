namespace Game;

/// <summary>
/// A panel for a web page. Where the system has no page to put into a panel, its browser shows the address and the panel goes.
/// Nothing in the game uses it yet.
/// </summary>
public sealed class OpenURLiOS : Component
{
    public Canvas WebViewCanvas = null!;
    /// <summary>The place of the page, below what covers the top of the picture.</summary>
    public UiRect WebView = null!;
    public UiRect TopRect = null!;
    public UiRect LoadingImage = null!;

    private string? pageToLoad;

    public void SetPageToLoad(string? address) => pageToLoad = address;

    public void OpenURL(string address)
    {
        MainBase.OpenURL(address);
        CloseWebViewTapped();
    }

    public bool IsLoadingPage() => false;
    public void CloseWebView(Action<int>? closed) => CloseWebViewTapped();
    public void CloseWebViewTapped() => Tools.Destroy(Node);

    protected override void OnStart() =>
        WebView.AnchorMax = WebView.AnchorMax with { Y = Screen.SafeArea.Max.Y / Screen.Height };

    protected override void OnFrame()
    {
        if (pageToLoad is { } address) OpenURL(address);
        pageToLoad = null;
        LoadingImage.Node.Active = false;
    }
}
