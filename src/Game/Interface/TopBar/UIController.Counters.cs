/*
 * Writes the top bar's counts from Data, or the power count from its caller, and starts and resets
 * the power icon's animation. Only the coins remember what was written last; the other texts are
 * set again on each call. UpdateEverything leaves energy out, UpdateCurrencyTexts includes it.
 */
namespace Game;

public sealed partial class UIController
{
    /// <summary>
    /// Starts at -1 so that even 0 coins are written the first time.
    /// </summary>
    private int shownCoins = -1;

    /// <summary>Coins that come while the stunt points are shown appear when the sign turns back.</summary>
    public void UpdateCoinsText(bool tween)
    {
        // Returning before shownCoins changes keeps the difference, so a later call still writes
        // the new amount.
        if (currentTopLeftResource != TopLeftResource.Coins || topLeftResourceFlipOnGoing) return;
        int coins = Data.CurrentCoinAmount;
        if (coins == shownCoins) return;
        shownCoins = coins;
        CoinCountText.Text = ByteOrderUtil.IntToText(coins);
        if (tween) Tween_CoinsReceived();
    }

    public void UpdateEnergyText()
    {
        if (Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled)) return;
        int energy = Data.GetEnergyAmount(), max = Data.MaxEnergy;
        EnergyCountText.Text = NumberText.Of(energy, max);
        // At 4 of 5 the timer shows; at 5 of 5 it is hidden and emptied.
        EnergyTimerText.Node.Active = energy < max;
        if (energy >= max) EnergyTimerText.Text = "";
    }

    public void UpdateCharacterTokensText() => CharacterTokensCountText.Text = ByteOrderUtil.IntToText(Data.CurrentCharacterTokenAmount);

    public void UpdateEverything()
    {
        UpdateCoinsText(true);
        UpdateCharacterTokensText();
    }

    public void UpdatePowerCountText(int count) => PowerCountText.Text = NumberText.Times(Math.Max(count, 0));

    public void PlayPowerDecreaseAnim()
    {
        if (PowerIcon.Node.ActiveInTree) PowerIcon.Node.Get<Animator>()!.SetTrigger("Play");
    }

    public void StopPowerDecreaseAnim()
    {
        if (PowerIcon.Node.ActiveInTree)
        {
            Animator animator = PowerIcon.Node.Get<Animator>()!;
            // A Play trigger still waiting could otherwise start the animation again after the
            // reset.
            AnimatorParameterCache.ResetTriggers(animator);
            animator.SetTrigger("Reset");
        }
        PowerIcon.Node.Child(1).GetBelow<UiText>(inactive: true)!.Color = Color.White with { A = 0 };
    }

    private void UpdateCurrencyTexts()
    {
        UpdateCoinsText(true);
        UpdateEnergyText();
        UpdateCharacterTokensText();
    }
}
