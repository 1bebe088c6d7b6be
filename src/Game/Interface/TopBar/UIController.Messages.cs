namespace Game;

// Short messages, the line about the server, and the video that pays coins.
public sealed partial class UIController
{
    private const float ExtraTextTime = 3;

    private double nextConnectionText;

    /// <summary>A new tip takes the place of the last one.</summary>
    public void ShowTip(string text)
    {
        GameTipText.Text = text;
        GameTip.Get<ClipPlayer>()!.Play();
    }

    /// <summary>Shows a text beside the state of the connection for a while.</summary>
    public void SetExtraText(string text)
    {
        nextConnectionText = Time.RealNow + ExtraTextTime;
        ConnectedToServerText.Text = Connection + "\n" + text;
    }

    /// <summary>The button beside the coins calls it by name.</summary>
    public void AddCoin() => RewardVideo.Show("Addcoin", "OutOfCoins", () =>
    {
        Data.GiveCurrency(GlobalType.Currency_Coins, Configs.CoinsFromAd, CurrencyGainReason.ad_watched, updateUi: false);
        if (GUIPanels.instance.Live()?.isPanelActive(PanelId.UiCanvas_Home) == true) UpdateCoinsText(true);
    });

    // The fonts have no peso sign.
    public string FilterOrReplaceBadCharacters(UiText? target, string text) => text.Replace("\u20B1", "PHP", StringComparison.Ordinal);
    public bool CanRenderText(UiText? target, string text) => !text.Contains('\u20B1');

    private static string Connection =>
        PacketHandler.instance.Live()?.canSendPackets == true ? "Connected to server" : "No server connection";

    private void WriteConnection()
    {
        if (!ConnectedToServerText.Node.Active || !Settings.Networking || Time.RealNow < nextConnectionText) return;
        nextConnectionText = Time.RealNow + 1;
        ConnectedToServerText.Text = Connection + (Settings.Features!.officeServerTest ? " dev " : " live ")
            + Analytics.Instance.Live()?.ConfigNumberString;
    }
}
