namespace Game;

public sealed partial class DataHandler
{
    /// <summary>Where the amount of a currency is saved; none for types that nobody can hold.</summary>
    public static SaveItemId GetCurrencySaveKey(GlobalType type) => type switch
    {
        GlobalType.Resource_Wood => SaveItemId.Resource_Wood,
        GlobalType.Resource_Wire => SaveItemId.Resource_Wire,
        GlobalType.Resource_Bricks => SaveItemId.Resource_Bricks,
        GlobalType.Resource_Metal => SaveItemId.Resource_Metal,
        GlobalType.Resource_Electronics => SaveItemId.Resource_Electronics,
        GlobalType.Currency_Coins => SaveItemId.Coins,
        GlobalType.Currency_Energy => SaveItemId.Mission_Energy,
        GlobalType.Currency_CharacterToken => SaveItemId.Character_Token,
        GlobalType.Currency_PowerUpToken => SaveItemId.PowerUp_Token,
        GlobalType.Currency_TokenDoubleCoins => SaveItemId.Currency_TokenDoubleCoins,
        GlobalType.Currency_TokenMagnet => SaveItemId.Currency_TokenMagnet,
        GlobalType.Currency_TokenFirstPerson => SaveItemId.Currency_TokenFirstPerson,
        GlobalType.Currency_TokenPogoStick => SaveItemId.Currency_TokenPogoStick,
        _ => SaveItemId.None,
    };
}
