/*
 * Hands rewards, chests and purchases to the screen that can show them. Most methods need that
 * screen to be open and otherwise do nothing; ShowMissionChest opens its own, and
 * AnnounceCharacter leaves a note for the home screen.
 */
namespace Game;

public static partial class ProgressScreens
{
    public static partial void ShowLoginReward(Structs.Value reward, Structs.Value[] chestContents) =>
        Open<UiCanvas_LoginCalendar>().Live()?.SetRewards(reward, chestContents);

    public static partial void ShowMissionChest(GlobalType chest, Structs.Value[] contents)
    {
        // The panel must come back within the call, because Setup fills it right away.
        if (Panels.Live()?.ShowGUIPanel(PanelId.UiCanvas_MissionRewards, linkedItem: null) is UiCanvas_MissionRewards screen)
            screen.Setup(MissionRewardsKind.ExtraChest, chest, contents);
    }

    /// <summary>
    /// A span cannot be kept in a field, so the journal has to copy what it needs later.
    /// </summary>
    public static partial void ShowClaimed(GlobalType chest, params ReadOnlySpan<Structs.Value> rewards) =>
        Open<UiCanvas_MissionJournal>().Live()?.AddClaimRewards(chest, rewards);

    /// <summary>
    /// Holds one character: a second announcement replaces the first.
    /// </summary>
    public static partial void AnnounceCharacter(CharacterType character) => UiCanvas_Home.characterUnlockedInPreviousMission = character;

    public static partial void ShowDailyProgress(SpriteId icon, int progress, int target, int? completedMission)
    {
        // The gameplay screen is reached through the level, so without a level there is no notice.
        if (LevelController.instance.Live()?.energyController.gameplayCanvas.Live() is not UiCanvas_GamePlay screen) return;
        screen.ShowRewardQueueItem(new RewardNoticeItem
        {
            image = icon, text = NumberText.Of(progress, target),
            showOkMark = completedMission is not null, showGlow = completedMission is not null,
        });
        // Tested for null, not for zero: mission 0 counts as completed and gets the mark, the glow
        // and its rewards. Null shows progress alone.
        if (completedMission is { } mission) screen.ShowDailyMissionRewards(mission);
    }

    public static partial void ShowOfferTaken() => Open<UiCanvas_Shop>().Live()?.CreateSpecialOffer();

    public static partial void ShowPurchase(Structs.Value[] items, Structs.Value[]? chestContents, bool restored)
    {
        // The first open screen in this order takes the purchase, and the others hear nothing.
        // Only the offer view learns whether it was restored.
        if (Open<UiCanvas_Shop>().Live() is { } shop) shop.ShowBoughtPurchase(items, chestContents);
        else if (Open<UICanvas_SpecialOffer>().Live() is { } offer) offer.ShowBoughtPurchase(items, chestContents);
        else Open<UiCanvas_OfferView>().Live()?.ShowBoughtPurchase(items, chestContents, restored);
    }
}
