/*
 * The character selection screen. Callers describe how it was opened through GetArgs or through
 * static properties, which outlive any single instance of the panel.
 */
namespace Game;

public sealed partial class UiCanvas_CharacterSelect : GUIPanel
{
    /// <summary>The player has chosen a character since the screen was opened.</summary>
    public static bool characterSelected { get; set; }
    public static int OverrideMissionType_WhenNoArgs { get; set; }
    public static PanelId openedFrom { get; set; }

    /// <summary>
    /// openedFrom is boxed as an int here, although the static property is a PanelId; a type test
    /// for PanelId would fail on element 0.
    /// </summary>
    public static object?[] GetArgs(int openedFrom, int missionType, bool characterSelected) =>
        [openedFrom, missionType, characterSelected];

    public bool IsBonusCharacterUnlockedForTheRun(CharacterType character) => NotYet.Answer(false);
    public void SelectCharacterClicked(string? arg) => NotYet.Say();
    public void CharacterClicked(string? arg) => NotYet.Say();
    public void UnlockCharacterClicked(string? arg) => NotYet.Say();
    public void OpenRuntimeBonus(string? index, bool all) => NotYet.Say();
    public void RunButton_Clicked() => NotYet.Say();
    public void RunClicked_CharacterNotSelected() => NotYet.Say();
    public void CloseButtonClicked() => NotYet.Say();
}
