/*
 * Offers one character, given by number, for a single run or for good. init checks the number,
 * sets up the buttons once, borrows the model with TakeModel and fills in the texts; OnFrame then
 * repeats RefreshButtons at intervals. AdWatched sets singleRunGranted, which turns the run button
 * on and the close button off. The borrowed model must go back through ReturnToOriginalParent
 * before the menu moves its characters.
 */
namespace Game;

/// <summary>Offers a character whom the player cannot simply choose: for one run, or for good.</summary>
public sealed partial class UiCanvas_SingleRunUnlock : GUIPanel, IRewardGiver
{
    /// <summary>Seconds.</summary>
    private const float RefreshInterval = 1;

    /// <summary>On buttons that do nothing now.</summary>
    public Material Grayscale = null!;
    public ModelStage Stage = null!;
    public UiText CharacterNameText = null!;
    public InputListener GetForNextRunButton = null!;
    public InputListener BuyButton = null!;
    public UiText GetForOneRunButtonText = null!;
    public UiText BuyButtonPriceText = null!;
    public Image BuyButtonCoinImage = null!;
    public UiRect StartRunButton = null!;
    public UiRect SingleRunBonusLayout = null!;
    public UiText SingleRunBonusText = null!;
    public UiText OrText = null!;
    public Image AdIcon = null!;

    /// <summary>
    /// Kept as a plain number because it is passed on to the choice of characters as it is.
    /// OpenReturnPanel reads None as that same screen.
    /// </summary>
    private int returnPanelValue;
    private MissionType missionType;
    private CharacterType character;
    /// <summary>
    /// AdWatched sets this to 0, so the next frame takes it below zero and the buttons follow at
    /// once, not up to a second later.
    /// </summary>
    private float refreshCountdown = RefreshInterval;
    /// <summary>
    /// Counts down every frame and runs on below zero, so only a value above zero means waiting.
    /// Meanwhile neither a new request nor the close button does anything.
    /// </summary>
    private float adRequestCooldown;
    /// <summary>
    /// Never taken back here: once it is set, the close button and further requests are ignored,
    /// and the way on is the run.
    /// </summary>
    private bool singleRunGranted;

    private static DataHandler Data => DataHandler.instance!;
    /// <summary>
    /// Null without a living menu camera, so the menu has to be checked before use.
    /// </summary>
    private static MenuCharController? Menu => MainMenuCamera.instance.Live()?.MenuCharacterController;
    private static GeneralConfigsAsset Configs => ResLoad.instance!.generalConfigsAsset;

    public static object?[] GetArgs(int returnPanel, int missionType, int character) => [returnPanel, missionType, character];

    /// <summary>Without arguments there is nobody to offer, and the choice of characters comes instead.</summary>
    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        if (args is [int panel, int mission, int offered])
            (returnPanelValue, missionType, character) = (panel, (MissionType)mission, (CharacterType)offered);
        Stage.Open();
        // Both bounds are excluded. The close click gets through on a fresh panel, as nothing is
        // granted or requested yet, and opens the return panel.
        if (character is <= CharacterType.None or >= CharacterType.COUNT)
        {
            closeButton_Clicked();
            return;
        }
        CharacterInfoAsset characters = ResLoad.instance!.characterInfoAsset;
        // A copy is never for sale: it gets no buy button and no price, and updateUI shows it
        // under Korvel's name.
        bool isCopy = characters.HasCopyValuesFrom(character);
        // Without a menu the comparison is with null and gives false, so the bonus stays hidden.
        SingleRunBonusLayout.Node.Active = character == Menu.Live()?.singleRunBonusChar;
        // UnlockCharacterClicked only checks that this argument can be read; what it unlocks is
        // the character field.
        BuyButton.SetArg1(ByteOrderUtil.IntToText((int)character));
        if (isCopy || Data.IsCharacterUnlocked(character)) BuyButton.Node.Active = OrText.Node.Active = false;
        if (!isCopy) ShowPrice(characters);
        RefreshButtons();
        if (Data.HasNoAds) AdIcon.Node.Active = false;
        TakeModel();
        updateUI(PanelUpdateKind.Everything);
    }

    public override void updateUI(PanelUpdateKind kind)
    {
        if (kind != PanelUpdateKind.Everything) return;
        CharacterInfoAsset characters = ResLoad.instance!.characterInfoAsset;
        CharacterNameText.Text =
            characters.GetCharacterNameText(characters.HasCopyValuesFrom(character) ? CharacterType.Korvel : character);
        GetForOneRunButtonText.Text = LocalizationTable.Format(TextId.txt_get_for_run_arg, 1);
        SingleRunBonusText.Text = LocalizationTable.Get(TextId.txt_run_and_get) + " " + NumberText.Plus(Configs.singleRunBonusCoins);
    }

    protected override void OnFrame()
    {
        adRequestCooldown -= Time.Delta;
        refreshCountdown -= Time.Delta;
        if (refreshCountdown >= 0) return;
        refreshCountdown = RefreshInterval;
        RefreshButtons();
    }

    private void ShowPrice(CharacterInfoAsset characters)
    {
        // Without a price text the button is left as it is. A price in anything but coins is still
        // shown, but the button is off and the coin hidden.
        if (characters.GetUnlockText(character) is not { } price) return;
        BuyButtonPriceText.Text = price;
        if (characters.GetUnlockType(character) == UnlockType.Coins) return;
        Switch(BuyButton, on: false, Grayscale);
        BuyButtonCoinImage.Node.Active = false;
    }

    private void RefreshButtons()
    {
        // Having no energy blocks the offer only under the TightEnergy flag; with the flag off, 0
        // energy leaves the button on.
        bool lacksEnergy = Data.GetEnergyAmount() < 1 && Configs.IsFlagEnabled(GeneralConfigFlags.TightEnergy);
        // Where adverts are off, or the player has paid them away, none is needed:
        // GetForOneRunClicked then grants the run directly.
        bool lacksAdvert = AdvertsAreShown && !Main.instance!.IsAdAvailable && !Data.HasNoAds;
        Switch(GetForNextRunButton, !lacksEnergy && !singleRunGranted && !lacksAdvert, Grayscale);
        // Nobody runs with a locked character for nothing, and whoever has taken him runs.
        Switch(StartRunButton.Node.Get<InputListener>()!, singleRunGranted || Data.IsCharacterUnlocked(character), Grayscale);
        if (singleRunGranted && closeButton.Live() is InputListener close) Switch(close, on: false, Grayscale);
    }

    private static bool AdvertsAreShown => Settings.Features!.showAdsEnabled;
}
