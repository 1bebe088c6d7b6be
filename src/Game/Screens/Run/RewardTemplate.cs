/*
 * Fills a row with reward tiles by copying one prepared tile on each call of AddTo. The kind of
 * reward decides the look: an unlock gets its own picture from FindPicture and no number, while
 * other rewards get the picture of their type and an amount.
 */
namespace Game;

/// <summary>A tile with one reward.</summary>
public sealed class RewardTemplate : Component
{
    public Image? RewardBGImage;
    public Image? RewardImage;
    public UiText RewardAmountText = null!;

    /// <summary>Things that are unlocked are shown themselves, without a number.</summary>
    public static bool IsUnlock(GlobalType type) => type is GlobalType.Reward_UnlockPowerUp or GlobalType.Reward_UnlockSite
        or GlobalType.Reward_UnlockAccessory or GlobalType.Reward_UnlockCharacter;

    /// <summary>Puts a copy of the tile into a row.</summary>
    public void AddTo(UiRect row, Structs.Value reward, bool showsCharacter)
    {
        // Only the copy is filled and switched on; this tile stays unchanged for the next reward.
        RewardTemplate tile = Node.Copy(row.Node).Get<RewardTemplate>()!;
        bool isUnlock = IsUnlock(reward.Type) && (showsCharacter || reward.Type != GlobalType.Reward_UnlockCharacter);
        tile.RewardImage!.Sprite = isUnlock ? FindPicture(reward) : ResLoad.GetImageWithGlobalType(reward.Type);
        tile.RewardAmountText.Text = isUnlock ? "" : NumberText.Times(reward.Amount);
        tile.Node.Active = true;
    }

    /// <summary>
    /// For an unlock the amount is no quantity but the value of the unlocked thing in its enum,
    /// hence the casts. AddTo comes here with unlocks only, so the last arm means a character.
    /// </summary>
    private static Sprite? FindPicture(Structs.Value unlock) => unlock.Type switch
    {
        GlobalType.Reward_UnlockPowerUp => ResLoad.GetImageWithGlobalType((GlobalType)unlock.Amount),
        GlobalType.Reward_UnlockSite => ResLoad.instance!.themeInfoAsset.GetSiteIcon((Site)unlock.Amount),
        GlobalType.Reward_UnlockAccessory => ResLoad.instance!.accessoriesAsset.GetAccessoryImage((AccessoryType)unlock.Amount),
        _ => ResLoad.instance!.characterInfoAsset.GetCharacterIcon((CharacterType)unlock.Amount),
    };
}
