/*
 * Leads the player through two views of one panel: a slider for the age, then the question of
 * consent. PlayClicked saves the age and goes on to the second view, or refuses consent at once
 * for the young. Either way Answer saves the flags, reports the change and closes the panel. An
 * argument to init can open the second view directly. While the panel is open, the shared event
 * system has a lower drag threshold, which OnCloseStarted puts back.
 */
using System.Text;

namespace Game;

/// <summary>Asks the player's age, and then whether his data may be used. Younger players aren't asked for more.</summary>
public sealed class UiCanvas_AgeGate : GUIPanel, IPointerClick
{
    private const int AgeOfConsent = 16;
    /// <summary>The slider is to follow the finger from its first pixel.</summary>
    private const int FineDrag = 1;

    // What these two texts say decides whether the panel's others need the fallback font.
    public UiText bubbleText = null!;
    public UiText monitorText = null!;
    public UiRect AgeGateView = null!;
    public UiRect UserDataView = null!;
    public Slider ageSlider = null!;
    public UiText ageText = null!;
    public UiText ageReasoningText = null!;
    public UiText userDataReasoningText = null!;
    public UiText denyText = null!;
    public Image PlayButton = null!;
    public Sprite GreenButtonSprite = null!;
    public Material? FontFallBackMat;

    /// <summary>
    /// Stays 0 until the slider reports a change, and PlayClicked does nothing at 0, so an
    /// untouched slider gives no age.
    /// </summary>
    private int selectedAge;
    private int savedDragThreshold;

    public AgeGateViewType viewType { get; private set; }

    public static object?[] GetArgs(AgeGateViewType viewType) => [viewType];

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        ageSlider.Changed += AgeChanged;
        // Without a fitting argument viewType keeps its default, which is Age, the first value of
        // the enum.
        if (args is [AgeGateViewType view]) viewType = view;
        updateUI(PanelUpdateKind.Everything);
        if (viewType == AgeGateViewType.UserData) ShowUserData();
        else AgeGateView.Node.Active = true;
        ChooseFont(viewType == AgeGateViewType.UserData ? monitorText : bubbleText);
        EventSystem events = MainBase.DummyEventSystemInstance!;
        // Must be read before the next line overwrites it, or closing would restore FineDrag
        // instead of the former value.
        savedDragThreshold = events.DragThreshold;
        events.DragThreshold = FineDrag;
    }

    /// <summary>The language can change here, as the settings lie within reach.</summary>
    public override void updateUI(PanelUpdateKind kind)
    {
        if (kind != PanelUpdateKind.Everything) return;
        string privacy = Link(TextId.txt_privacy_policy, Settings.instance!.generalAssetsSettings.PrivacyPolicyLink);
        ageReasoningText.Text = LocalizationTable.Format(TextId.txt_age_gate_txt,
            Link(TextId.txt_tos, Settings.instance.generalAssetsSettings.ToSLink), privacy);
        userDataReasoningText.Text = LocalizationTable.Format(TextId.txt_user_data_txt, privacy);
    }

    public override void OnCloseStarted() => MainBase.DummyEventSystemInstance!.DragThreshold = savedDragThreshold;

    /// <summary>Has no effect: the panel waits for an answer.</summary>
    public override void closeButton_Clicked() { }

    public void PlayClicked()
    {
        if (selectedAge == 0) return;
        // The age is saved in both cases: 15 then leads to a refusal, 16 to the second view.
        MainBase.UserDataInstance.setInt(SaveItemId.UserAge, selectedAge);
        if (selectedAge < AgeOfConsent) DenyClicked();
        else ShowUserData();
    }

    public void AcceptClicked() => Answer(true);
    public void DenyClicked() => Answer(false);

    public void OnPointerClick(PointerEvent e)
    {
        // Looks for a link just in the text of the view on show. The address comes from the tag
        // that Link wrote.
        UiText shown = viewType == AgeGateViewType.UserData ? userDataReasoningText : ageReasoningText;
        if (shown.LinkAt(e.Position) is { } address) MainBase.OpenURL(address);
    }

    private static string Link(TextId name, string address) => $"<link={address}><u>{LocalizationTable.Get(name)}</u></link>";

    private void ShowUserData()
    {
        // OnPointerClick goes by viewType, so it has to change together with the views.
        viewType = AgeGateViewType.UserData;
        AgeGateView.Node.Active = false;
        UserDataView.Node.Active = true;
    }

    private void AgeChanged(float age)
    {
        PlayButton.Sprite = GreenButtonSprite;
        selectedAge = (int)age;
        // The maximum stands for all higher ages too: if it were 60, the text would be "60+", but
        // 59 stays "59".
        ageText.Text = age.ToString(CultureInfo.InvariantCulture) + (age == ageSlider.Max ? "+" : "");
    }

    private void Answer(bool consent)
    {
        // One answer sets both flags, and both are stored before ConsentStatusChanged is called.
        MainBase.UserDataInstance.setFlag(SaveFlagId.ConsentGiven_Analytics, consent);
        MainBase.UserDataInstance.setFlag(SaveFlagId.ConsentGiven_PersonalizedAds, consent);
        SettingsBase.instance!.ConsentStatusChanged();
        Close(immediate: false, destroyBackground: false);
    }

    /// <summary>
    /// The first character that the sample's font lacks moves all three texts to the first fallback
    /// font and its material. If none is missing, they stay as they are.
    /// </summary>
    private void ChooseFont(UiText sample)
    {
        if (sample.Font.Live() is not Font font || font.Fallbacks.Count == 0) return;
        // Runes keep a character together that takes two chars in a string.
        foreach (Rune character in sample.Text.EnumerateRunes())
        {
            if (font.Has(character)) continue;
            foreach (UiText text in new[] { ageReasoningText, userDataReasoningText, denyText })
            {
                text.Font = font.Fallbacks[0];
                text.Material = FontFallBackMat;
            }
            return;
        }
    }
}
