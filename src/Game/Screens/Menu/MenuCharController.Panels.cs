/*
 * Connects the menu's characters with the panels: calls go on to the home screen if it is there,
 * and a run starts through the single run screen, which is loaded first when absent.
 */
namespace Game;

public sealed partial class MenuCharController
{
    public partial void TryEnableCharacterButtons(bool enable) =>
        Panels.GetInstance<UiCanvas_Home>().Live()?.EnableCharacterButtons(enable);

    private static partial void RefreshCharacterButtons() => Panels.GetInstance<UiCanvas_Home>().Live()?.SetCharacterButtonsArgs();

    private static partial IEnumerable<Wait> StartRunWith(CharacterType runner)
    {
        if (Panels.GetInstance<UiCanvas_SingleRunUnlock>() == null)
        {
            Panels.ShowGuiPanelAsync(PanelId.UiCanvas_SingleRunUnlock,
                UiCanvas_SingleRunUnlock.GetArgs((int)PanelId.UiCanvas_Home, 0, (int)runner));
            while (Panels.ongoingPanelLoad == PanelId.UiCanvas_SingleRunUnlock) yield return Wait.NextFrame;
        }
        // If the load brought no screen, the run is simply not started.
        if (Panels.GetInstance<UiCanvas_SingleRunUnlock>().Live() is not { } screen) yield break;
        screen.RunButton_Clicked();
        screen.closeButton_Clicked();
    }
}
