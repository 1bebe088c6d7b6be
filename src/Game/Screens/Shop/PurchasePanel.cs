namespace Game;

/// <summary>Base of the screens on which the player gets what somebody offers him: they tell him what it was.</summary>
public abstract class PurchasePanel : GUIPanel
{
    /// <summary>The player has got a character, who stands in the menu once he has read of him.</summary>
    protected bool characterBought { get; private set; }

    protected static DataHandler Data => DataHandler.instance!;
    protected static GeneralConfigsAsset Configs => ResLoad.instance!.generalConfigsAsset;
    protected static GUIPanels Panels => GUIPanels.instance!;

    /// <summary>Shows what was bought; of several things only the first.</summary>
    public void ShowBoughtPurchase(Structs.Value[] items, Structs.Value[]? chestRewards)
    {
        if (items is not [var first, ..]) return;
        switch (first.Type)
        {
            case GlobalType.Reward_UnlockCharacter:
                CharacterType character = (CharacterType)first.Amount;
                if (character is <= CharacterType.None or >= CharacterType.COUNT) return;
                characterBought = true;
                Data.SelectedCharacter = character;
                CharacterInfoAsset characters = ResLoad.instance!.characterInfoAsset;
                Panels.ShowGUIPopupAsync(PopupType.ClaimReward, LocalizationTable.Get(TextId.txt_character_unlocked),
                    characters.GetCharacterNameText(character), "", [characters.GetCharacterIconAsync(character)!],
                    disableExtraObject: true);
                break;
            case GlobalType.Currency_Coins:
                Panels.ShowRewardAsync(first.Amount, ResLoad.GetImageAsync(SpriteId.Icon_Coins), canBeDoubled: true);
                break;
            case var chest when chestRewards is { Length: > 0 } && ResLoad.instance!.currenciesAsset.IsChest(chest):
                Panels.ShowGuiPanelAsync(PanelId.UiCanvas_MissionRewards,
                    UiCanvas_MissionRewards.GetArgs(MissionRewardsKind.ExtraChest, chest, chestRewards));
                break;
        }
    }

    /// <summary>Puts the character whom the player has just got in front of the others.</summary>
    protected static void PlaceSelectedCharacter()
    {
        LevelController.InstantiatePlayer(Data.SelectedCharacter, AccessoryType.None, asPlayer: true);
        MainMenuCamera.instance.Live()?.MenuCharacterController.ResetCharacters();
    }

    /// <summary>Whether the offer is a character whom the player lacks, alone or with one thing more, each with its picture.</summary>
    protected static bool IsCharacterOffer(in ShopItem offer) =>
        offer.itemValues is [{ Type: GlobalType.Reward_UnlockCharacter } first, ..] && offer.itemValues.Length <= 2
        && offer.itemImages.Length == offer.itemValues.Length && first.Amount is > (int)CharacterType.None and < (int)CharacterType.COUNT
        && !Data.IsCharacterUnlocked((CharacterType)first.Amount);

    /// <summary>Fills the card of an offer with a character.</summary>
    protected static void ShowOffer(ShopItemTemplate card, in ShopItem offer)
    {
        card.ItemNameText.Text = LocalizationTable.Get(offer.itemName);
        card.OfferDescriptionText.Text = LocalizationTable.Get(offer.offerDescription);
        card.BuyButtonText.Text = PriceOf(offer, card.BuyButtonText);
        CharacterType character = (CharacterType)offer.itemValues[0].Amount;
        ResLoad.ShowAsync(ResLoad.instance!.characterInfoAsset.GetCharacterIconAsync(character)!, card.Image);
        if (offer.itemValues.Length > 1)
        {
            ResLoad.ShowAsync(ResLoad.GetImageAsync(offer.itemImages[1]), card.SecondImage);
            card.AmountText.Text = NumberText.Times(offer.itemValues[1].Amount);
            card.AmountText.Node.Active = true;
        }
        ShowStamp(card, offer);
    }

    protected static void ShowStamp(ShopItemTemplate card, in ShopItem item)
    {
        if (!item.showValueStamp) return;
        card.ValueStampText.Text = item.valueStampText == 0 ? item.valueStampTextArg
            : LocalizationTable.Format(item.valueStampText, item.valueStampTextArg);
        card.ValueStamp.Node.Active = true;
    }

    /// <summary>The price, without its sign where the button's font has none.</summary>
    protected static string PriceOf(in ShopItem item, UiText place)
    {
        if (item.offlinePrice <= 0) return LocalizationTable.Get(TextId.txt_free);
        string number = ByteOrderUtil.FloatToFixed(item.offlinePrice, 2);
        UIController bar = UIController.instance!;
        string price = bar.FilterOrReplaceBadCharacters(place, "$" + number);
        return bar.CanRenderText(place, price) ? price : number;
    }
}
