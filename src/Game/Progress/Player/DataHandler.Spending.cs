/*
 * Takes currencies from the save once the amount there is known to be enough. Coins go through
 * TrySpendCoins, which also counts the total spent and speaks to the player; other types go
 * through TryTake, which just lowers the amount. TrySpendCurrencies uses neither: it checks its
 * whole list first and shows nothing.
 */
namespace Game;

public sealed partial class DataHandler
{
    public bool TrySpendCurrency(Structs.Value value, CurrencySpendReason reason) => value.Type == GlobalType.Currency_Coins
        ? TrySpendCoins(value.Amount, reason) : TryTake(value.Type, value.Amount);

    /// <summary>Takes all the amounts or none.</summary>
    public bool TrySpendCurrencies(Structs.Value[] values)
    {
        // Amounts of the same type are added up before comparing: prices of 60 and 50 coins need
        // 110, so 100 coins are refused though either price alone would pass.
        foreach (Structs.Value value in values)
            if (GetResourceAmount(value.Type) < Total(values, value.Type)) return false;
        foreach (Structs.Value value in values)
        {
            userData.addInt(GetCurrencySaveKey(value.Type), -value.Amount);
            if (value.Type == GlobalType.Currency_Coins) userData.addInt(SaveItemId.TotalCoinsSpent, value.Amount);
        }
        return true;

        static long Total(Structs.Value[] values, GlobalType type)
        {
            // Two amounts of 2000000000 would overflow an int and turn negative, which would pass
            // the check.
            long total = 0;
            foreach (Structs.Value value in values)
                if (value.Type == type) total += value.Amount;
            return total;
        }
    }

    /// <summary>Answers whether the video is over already, as it is without adverts.</summary>
    private partial bool TryPayStuntByVideo();

    /// <summary>With too few coins the player is told so, or may watch a video for the stunt that he wants to upgrade.</summary>
    public bool TrySpendCoins(int amount, CurrencySpendReason reason)
    {
        // Asked before the coins are compared, so this call happens even when they are enough.
        bool videoMayPay = ProgressScreens.TakeVideoForStunt();
        if (CurrentCoinAmount >= amount)
        {
            userData.addInt(SaveItemId.Coins, -amount);
            userData.addInt(SaveItemId.TotalCoinsSpent, amount);
            ProgressScreens.ShowAmount(GlobalType.Currency_Coins);
            return true;
        }
        // True here means that no coins were taken, yet the caller may go on: TryUpgradeStunt then
        // writes the new level.
        if (videoMayPay) return TryPayStuntByVideo();
        ProgressScreens.TellOutOfCoins();
        return false;
    }

    /// <summary>Takes tokens without showing it; <see cref="TrySpendCharacterTokens"/> shows it.</summary>
    public bool TrySpendCharactTokens(int amount) => TryTake(GlobalType.Currency_CharacterToken, amount);

    public void PurchaseCurrency(Structs.Value price, Structs.Value goods)
    {
        if (!TrySpendCurrency(price, CurrencySpendReason.buy_resources)) return;
        GiveCurrency(goods.Type, goods.Amount, CurrencyGainReason.bought_real_money, updateUi: true);
        GameLog.Write(this, GameLogLevel.DLevel2,
            $"Purchased {goods.Amount} of {goods.Type} for {price.Amount} of {price.Type}");
    }

    private bool TryTake(GlobalType type, int amount)
    {
        if (GetResourceAmount(type) < amount) return false;
        userData.addInt(GetCurrencySaveKey(type), -amount);
        return true;
    }
}
