/*
 * Writes one offer into a layout: header, description, pictures and reward texts. SetupLayout is
 * the way in. It checks the offer, writes the texts, and then either copies tiles from a template
 * (default layout) or fills the tiles that the layout brings along. Both ways end in Fill, which
 * sets colour, picture and text of one reward. CheckHeader has to come last, because it examines
 * the header just written. UiCanvas_OfferView calls SetupLayout once after loading, and again on
 * the same layout when its texts must be renewed.
 */
using System.Text;

namespace Game;

/// <summary>
/// Shows what an offer holds. The default layout has the first thing as its picture and makes a tile for each of the others; all other
/// layouts have their tiles in place.
/// </summary>
public sealed class OfferLayout : Component
{
    /// <summary>
    /// One value becomes the picture, so at most two are left for tiles.
    /// </summary>
    private const int MostValues = 3;
    private static readonly Color NoAds = new Color32(255, 154, 0), Energy = new Color32(255, 103, 59), Anything = new Color32(4, 166, 255);

    public UiText headerText = null!;
    public Image? offerImage;
    public UiText? offerDescription;
    public UiText? offerDescriptionFirstPart;
    public UiText? offerDescriptionSecondPart;
    public UiRect rewardLayout = null!;
    /// <summary>Copied for each reward where the tiles don't stand in their places already.</summary>
    public RewardTemplate? rewardTemplate;
    public UiRect? plusSign;
    public UiText? BuyButtonText;
    public Material? FontFallBackMat;
    public UiText[] textsToUseFallbackFontMat = [];

    /// <summary>A layout that cannot show the offer removes itself.</summary>
    public void SetupLayout(ShopItem offer)
    {
        // Refused before anything is written. UiCanvas_OfferView.LoadLayout counts the children of
        // its holder a frame later, and closes the panel if this node has gone.
        if (offer.nonConsumableSaveValue == SaveFlagId.None || !IsLayoutUsable(offer))
        {
            Log.Warn("The offer " + offer.shopID + " cannot be shown.");
            Tools.Destroy(Node);
            return;
        }
        Describe(offer);
        headerText.Text = LocalizationTable.Get(offer.itemName);
        List<Reward> rewards = new(6);
        // A character is left out because its Amount is the character's number: 7 would read as a
        // quantity. Images and names may be fewer than the values here; a missing name becomes 0,
        // for which Fill writes the amount instead.
        for (int i = 0; i < offer.itemValues.Length; i++)
            if (offer.itemValues[i].Type != GlobalType.Reward_UnlockCharacter)
                rewards.Add(new Reward(offer.itemValues[i], offer.itemImages.ElementAtOrDefault(i), offer.itemNames.ElementAtOrDefault(i)));
        // With 1 the first remaining reward gets no tile in the KeepRunning layout; with 0 the
        // tiles begin with it.
        if (offer.layoutType == OfferLayoutType.OfferLayout_Default) MakeTiles(offer, rewards.Count);
        else FillTiles(rewards, offer.layoutType == OfferLayoutType.OfferLayout_KeepRunning ? 1 : 0);
        CheckHeader();
    }

    /// <summary>
    /// The conditions after the "or" belong together and bind the default layout alone. Three
    /// values with two images are refused, since MakeTiles uses one index for both arrays.
    /// </summary>
    public static bool IsLayoutUsable(ShopItem offer) => offer.layoutType != OfferLayoutType.OfferLayout_Default
        || offer.itemValues.Length is > 0 and <= MostValues && offer.itemImages.Length == offer.itemValues.Length;

    public static Color GetRewardColor(GlobalType reward) => reward switch
    {
        GlobalType.Reward_NoAds => NoAds,
        GlobalType.Reward_IncreaseMaxEnergy => Energy,
        _ => Anything,
    };

    /// <summary>
    /// Only the energy text and the plain multiple carry the amount; for the other two kinds it is
    /// ignored.
    /// </summary>
    public static string GetRewardAmountText(GlobalType reward, int amount) => reward switch
    {
        GlobalType.Reward_NoAds => LocalizationTable.Get(TextId.txt_all_ads_removed_from_game),
        GlobalType.Reward_IncreaseMaxEnergy => LocalizationTable.Format(TextId.txt_plus_max_energy, amount),
        GlobalType.Reward_FreeRevive => LocalizationTable.Get(TextId.txt_one_free_revive),
        _ => NumberText.Times(amount),
    };

    /// <summary>
    /// The second text decides the place: without it the single description is used, with it the
    /// two parts are. Without a first text nothing is written, even if there is a second.
    /// </summary>
    private void Describe(in ShopItem offer)
    {
        if (offer.offerDescription == 0) return;
        if (offer.secondOfferDescription == 0)
            Show(offerDescription, offer.offerDescription == TextId.txt_super_vambrel_outfits
                ? LocalizationTable.Format(offer.offerDescription, 0) : LocalizationTable.Get(offer.offerDescription));
        else
        {
            Show(offerDescriptionFirstPart, LocalizationTable.Get(offer.offerDescription));
            Show(offerDescriptionSecondPart, LocalizationTable.Get(offer.secondOfferDescription));
        }

        static void Show(UiText? place, string text)
        {
            if (place == null) return;
            place.Text = text;
            place.Node.Active = true;
        }
    }

    /// <summary>
    /// Index 0 is the picture, so the tiles begin at 1: three values without a character give a
    /// picture and two tiles. IsLayoutUsable must have passed, as the arrays are read here without
    /// a check of their length.
    /// </summary>
    private void MakeTiles(in ShopItem offer, int rewards)
    {
        ShowPicture(offerImage, offer.itemImages[0]);
        // Tiles of an earlier call go first, or a change of language would add the same ones
        // again.
        Tools.destroyChildren(rewardLayout.Node);
        for (int i = 1; i < rewards; i++)
        {
            Structs.Value value = offer.itemValues[i];
            if (value.Type == GlobalType.Reward_UnlockCharacter) continue;
            RewardTemplate tile = rewardTemplate!.Node.Copy(rewardLayout.Node).Get<RewardTemplate>()!;
            Fill(tile, new Reward(value, offer.itemImages[i], Name: 0));
            tile.Node.Active = true;
        }
        // The plus sign joins two tiles; a single one needs none.
        if (rewardLayout.Node.ChildCount == 2 && plusSign != null) plusSign.Node.Active = true;
    }

    /// <summary>
    /// A child without a RewardTemplate is passed over and uses up no reward, as next moves on only
    /// when a tile is filled. With two tiles and three rewards the last is not shown; with more
    /// tiles than rewards the rest stay as they are.
    /// </summary>
    private void FillTiles(List<Reward> rewards, int next)
    {
        Node tiles = rewardLayout.Node;
        for (int i = 0; i < tiles.ChildCount && next < rewards.Count; i++)
            if (tiles.Child(i).Get<RewardTemplate>().Live() is { } tile) Fill(tile, rewards[next++]);
    }

    private static void Fill(RewardTemplate tile, Reward reward)
    {
        // Without a picture the tile keeps the colour and image it came with.
        if (tile.RewardBGImage != null && reward.Image != SpriteId.None)
        {
            tile.RewardBGImage.Color = GetRewardColor(reward.Value.Type);
            ShowPicture(tile.RewardBGImage, reward.Image);
        }
        tile.RewardAmountText.Text = reward.Name == 0 ? GetRewardAmountText(reward.Value.Type, reward.Value.Amount)
            : LocalizationTable.Get(reward.Name);
    }

    /// <summary>
    /// The image is requested only if there is a place for it.
    /// </summary>
    private static void ShowPicture(Image? place, SpriteId picture)
    {
        if (place != null) ResLoad.ShowAsync(ResLoad.GetImageAsync(picture), place);
    }

    /// <summary>When its font lacks a character of the header, all texts get the next font, so that they look alike.</summary>
    private void CheckHeader()
    {
        // The test goes by runes, so a character made of two UTF-16 units counts as one. Control
        // characters such as line breaks need no glyph and are let through.
        Font font = headerText.Font.Live() ?? Font.Main;
        if (headerText.Text.EnumerateRunes().All(character => Rune.IsControl(character) || font.Has(character))) return;
        foreach (UiText text in textsToUseFallbackFontMat)
        {
            // Each text takes the first fallback of its own font, and one whose font has no
            // fallback stays as it is. The header changes only if it is in the list too.
            if (text == null || (text.Font.Live() ?? Font.Main).Fallbacks is not [var next, ..]) continue;
            text.Font = next;
            text.Material = FontFallBackMat;
            text.LineSpacing = 0;
        }
    }

    private readonly record struct Reward(Structs.Value Value, SpriteId Image, TextId Name);
}
