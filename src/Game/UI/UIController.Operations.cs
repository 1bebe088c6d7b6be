/*
 * Offers the top bar's operations for currency, energy, timers and animations, which hand over to
 * NotYet and leave the fields of UIController as they are. The two text functions at the end do
 * their own work: one swaps a sign that cannot be drawn, the other tells whether a text is free of
 * it.
 */
namespace Game;

public sealed partial class UIController
{
    public void UpdateCoinsText(bool tween) => NotYet.Say();
    public void UpdateEnergyText() => NotYet.Say();
    public void UpdateCharacterTokensText() => NotYet.Say();
    public void UpdateEverything() => NotYet.Say();
    public void UpdatePowerCountText(int count) => NotYet.Say();
    public void UpdateStuntPointsText() => NotYet.Say();
    public void ResetCurrencyView() => NotYet.Say();

    public void EnableDisableResources(bool visible) => NotYet.Say();
    public void SetEnergyVisible(bool visible) => NotYet.Say();
    public void SetGameplayItemsVisibility(bool visible) => NotYet.Say();
    public void EnableDisableTopBarBackground(bool ignored, bool closeButton) => NotYet.Say();
    public void UpdateUI(UIUpdateReason reason, PanelId panel, string resources) => NotYet.Say();

    public void StartMissionTimer() => NotYet.Say();
    public void StopMissionTimer() => NotYet.Say();
    public int CalcEnergyRestoreTime() => NotYet.Answer(0);
    public int GetEnergyRestoreTime() => NotYet.Answer(0);
    public void UpdateEnergyTimerText(int seconds) => NotYet.Say();

    public void Tween_CoinsReceived() => NotYet.Say();
    public void Tween_StuntPointsReceived() => NotYet.Say();
    public void Tween_FlipTopLeftResource(TopLeftResource resource, int value) => NotYet.Say();
    public void Tween_FlipTopLeftResource(TopLeftResource resource) => NotYet.Say();
    public void PlayPowerDecreaseAnim() => NotYet.Say();
    public void StopPowerDecreaseAnim() => NotYet.Say();

    public void ShowTip(string text) => NotYet.Say();
    public void AddCoin() => NotYet.Say();
    public void SetExtraText(string text) => NotYet.Say();

    // The fonts have no peso sign.
    public string FilterOrReplaceBadCharacters(UiText? target, string text) => text.Replace("\u20B1", "PHP", StringComparison.Ordinal);
    public bool CanRenderText(UiText? target, string text) => !text.Contains('\u20B1');
}
