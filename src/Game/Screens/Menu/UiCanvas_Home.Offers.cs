/*
 * Shows the offer buttons for which Configs has something, and opens the offer behind a clicked
 * one. A button hands over an index into OfferPlaces, and FindOffer turns that place into a shop
 * item. FindOffer and HasOffer must ask with the same conditions, or a button could show without
 * an offer behind it.
 */
namespace Game;

// Offers have fixed places on the screen, which stay empty without one.
public sealed partial class UiCanvas_Home
{
    /// <summary>The places, by the number that their buttons hand over.</summary>
    private static readonly IAPPlacement[] OfferPlaces =
        [IAPPlacement.MainMenuLeft, IAPPlacement.MainMenuRight, IAPPlacement.MenuBackgroundCharacter, IAPPlacement.MainMenuBottomRight];

    public InputListener LeftOfferButton = null!;
    public InputListener RightOfferButton = null!;
    public InputListener BGCharacterOfferButton = null!;
    public UiRect BottomRightOfferButton = null!;
    public UiRect RightOfferTimerRect = null!;
    public UiText RightOfferTimerText = null!;

    public void Button_Offer_Clicked(string? arg)
    {
        // The cast to uint lets one comparison refuse both ends: 4 is too large, and -1 becomes
        // 4294967295.
        if (!int.TryParse(arg, NumberStyles.Integer, CultureInfo.InvariantCulture, out int place)
            || (uint)place >= (uint)OfferPlaces.Length)
            return;
        ShopItem offer = FindOffer(OfferPlaces[place]);
        // None here means that no offer was found, and the click does nothing.
        if (offer.nonConsumableSaveValue != SaveFlagId.None)
            Panels.ShowGuiPanelAsync(PanelId.UiCanvas_OfferView, UiCanvas_OfferView.GetArgs(offer, triggered: false, panelType));
    }

    public void CheckOfferButtons()
    {
        bool hasPlayed = Data.GetCompletedMissionsCount() > 0;
        LeftOfferButton.Node.Active = hasPlayed && HasOffer(IAPPlacement.MainMenuLeft);
        RightOfferButton.Node.Active = hasPlayed && HasOffer(IAPPlacement.MainMenuRight);
        BottomRightOfferButton.Node.Active = hasPlayed && HasOffer(IAPPlacement.MainMenuBottomRight);
        if (!hasPlayed) return;
        if (RightOfferButton.Node.Active) ShowTimeLeft(FindOffer(IAPPlacement.MainMenuRight));
        // Before the first completed mission this is not reached, and the button stays as it was.
        if (!HasOffer(IAPPlacement.MenuBackgroundCharacter)) BGCharacterOfferButton.Node.Active = false;
    }

    private void ShowTimeLeft(in ShopItem offer)
    {
        if (offer.availability != IAPAvailability.AvailableForHours || offer.availabilityHoursSaveValue == SaveItemId.None) return;
        // Saved start plus duration minus now, in seconds: a start of 1000, 2 hours and a present
        // of 4600 give 1000 + 7200 - 4600 = 3600, one hour.
        int left = Data.userData.getInt(offer.availabilityHoursSaveValue) + offer.availabilityInHours * 3600 - MainBase.SecondsSinceEpoch;
        if (left <= 0) return;
        RightOfferTimerText.Text = Tools.returnTimeInHoursMinutesSecondsFormat(left);
        RightOfferTimerRect.Node.Active = true;
    }

    private static ShopItem FindOffer(IAPPlacement placement) =>
        Configs.GetOfferForPlacement(placement, onlyAvailable: true, orSubscription: true);
    private static bool HasOffer(IAPPlacement placement) =>
        Configs.HasOfferForPlacement(placement, onlyAvailable: true, orSubscription: true);
}
