namespace Game;

public sealed partial class UiCanvas_Home : GUIPanel
{
    /// <summary>To be shown when the player comes back from the mission.</summary>
    public static CharacterType characterUnlockedInPreviousMission { get; set; }

    /// <summary>With a panel to open once the home screen stands.</summary>
    public static object?[]? GetArgs(PanelId followUp) => followUp == PanelId.None ? null : [followUp];

    public void ButtonStartFreeRunClicked() => NotYet.Say();
    public void ButtonStartMissionClicked() => NotYet.Say();
    public void CharacterClicked(string? arg) => NotYet.Say();
    public void Button_Offer_Clicked(string? arg) => NotYet.Say();
    public void PerformCharacterSwap(CharacterType newCharacter, CharacterType oldCharacter, bool startRunAfterSwap) => NotYet.Say();
    public void SetCharacterButtonsArgs() => NotYet.Say();
    public void EnableCharacterButtons(bool enable) => NotYet.Say();
    public void SetCharacterButtonText(bool show, bool isSelected, string text, string secondText, int buttonIndex) => NotYet.Say();
    public void CheckOfferButtons() => NotYet.Say();
    public void CheckNotificationsAndHints(bool checkCharacterUpgrades) => NotYet.Say();
    public void CheckHints() => NotYet.Say();
    public void LeaderboardShown() => NotYet.Say();
}
