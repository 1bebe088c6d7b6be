/*
 * Answers what the player owns in coins, tokens and energy, and takes the calls that give or spend
 * them. Apart from HasNoAds, the members hold no state and do no arithmetic here: a question
 * passes its fallback, 0 or false, to NotYet.Answer, and a command calls NotYet.Say without its
 * arguments. The spending methods report through their bool, and callers such as TryUpgradeStunt
 * act on nothing else.
 */
namespace Game;

public sealed partial class DataHandler
{
    public int CurrentCoinAmount => NotYet.Answer(0);
    public int CurrentCharacterTokenAmount => NotYet.Answer(0);
    public int GetResourceAmount(GlobalType type) => NotYet.Answer(0);
    public bool CheckIfEnoughResource(Structs.Value value) => NotYet.Answer(false);
    public bool CheckIfEnoughResources(Structs.Value[] values) => NotYet.Answer(false);

    public void GiveCurrency(GlobalType type, int amount, CurrencyGainReason source, bool updateUi) => NotYet.Say();
    public void CoinsGiven(int amount, CurrencyGainReason source, bool ignored) => NotYet.Say();
    public void CharacterTokensGiven(int amount) => NotYet.Say();
    public bool TrySpendCurrency(Structs.Value value, CurrencySpendReason reason) => NotYet.Answer(false);
    public bool TrySpendCurrencies(Structs.Value[] values) => NotYet.Answer(false);
    /// <summary>
    /// TryUpgradeStunt writes the new stunt level as soon as this answers true and leaves the level
    /// alone on false, so the answer decides whether goods are handed over.
    /// </summary>
    public bool TrySpendCoins(int amount, CurrencySpendReason reason) => NotYet.Answer(false);
    /// <summary>
    /// Has the same body as TrySpendCharacterTokens, so a change to one spelling has to be made to
    /// the other.
    /// </summary>
    public bool TrySpendCharactTokens(int amount) => NotYet.Answer(false);
    public bool TrySpendCharacterTokens(int amount) => NotYet.Answer(false);
    public bool TrySpendPowerUpTokens(GlobalType currencyType, int amount) => NotYet.Answer(false);
    public void PurchaseCurrency(Structs.Value price, Structs.Value goods) => NotYet.Say();

    public int MaxEnergy => NotYet.Answer(0);
    public int GetEnergyAmount() => NotYet.Answer(0);
    public void EnergyGiven(int amount, EnergyGainReason source, bool updateUi) => NotYet.Say();
    public void FillEnergy(EnergyGainReason source) => NotYet.Say();
    public void UseOneEnergy() => NotYet.Say();
    /// <summary>Pays for a run with one energy, or tells the player that there is none.</summary>
    public bool TryUseEvergy() => NotYet.Answer(false);
    /// <summary>Gives back what energy has recovered, and answers the seconds since the last one.</summary>
    public double CheckMissionTimer() => NotYet.Answer<double>(default);

    /// <summary>
    /// A constant, whatever the saved flag No_Ads_Bought says.
    /// </summary>
    public bool HasNoAds => true;
    public bool ShouldInterstitialBeShown => NotYet.Answer(false);
    public int HasFreeRevievesCount => NotYet.Answer(0);
}
