/*
 * The character upgrade panel, with handlers for unlocking, upgrading and starting a run from it.
 */
namespace Game;

public sealed partial class UiCanvas_CharacterUpgrade : GUIPanel
{
    /// <summary>
    /// All three values are boxed as ints, the character too, so a reader must test for int and
    /// convert to the enum afterwards.
    /// </summary>
    public static object?[] GetArgs(int character, int openedFrom, int missionType) => [character, openedFrom, missionType];

    public void UnlockCharacterClicked() => NotYet.Say();
    public void ChangeCharacterClicked(string? direction) => NotYet.Say();
    public void UpgradeStuntClicked(string? stuntType) => NotYet.Say();
    public void RunButton_Clicked() => NotYet.Say();
    public void VideoUnlockCharacter() => NotYet.Say();
    public void UpdateStuntUpgradeButtons() => NotYet.Say();
    public void AdWatched() => NotYet.Say();
    public void OutOfEnergy_StartFreeRunClicked() => NotYet.Say();
    public void ShowUnlock() => NotYet.Say();
}
