/*
 * Takes the clicks on a panel that offers a character, for one run or for good.
 */
namespace Game;

public sealed partial class UiCanvas_SingleRunUnlock : GUIPanel
{
    /// <summary>
    /// All three are plain ints, so the compiler cannot catch a swap: returnPanel is at 0,
    /// missionType at 1, character at 2.
    /// </summary>
    public static object?[] GetArgs(int returnPanel, int missionType, int character) => [returnPanel, missionType, character];

    public void RunButton_Clicked() => NotYet.Say();
    public void GetForOneRunClicked() => NotYet.Say();
    public void UnlockCharacterClicked(string? arg) => NotYet.Say();
    public void AdWatched(CharacterUnlockReason reason) => NotYet.Say();
    public void RewardPopupClosed() => NotYet.Say();
    public void ReturnToOriginalParent() => NotYet.Say();
}
