namespace Game;

public static partial class ProgressScreens
{
    public static void ShowLoginReward(Structs.Value reward, Structs.Value[] chestContents) =>
        Open<UiCanvas_LoginCalendar>().Live()?.SetRewards(reward, chestContents);

    /// <summary>Opens the chest before the player's eyes.</summary>
    public static void ShowMissionChest(GlobalType chest, Structs.Value[] contents)
    {
        if (Panels.Live()?.ShowGUIPanel(PanelId.UiCanvas_MissionRewards, null) is UiCanvas_MissionRewards screen)
            screen.Setup(MissionRewardsKind.ExtraChest, chest, contents);
    }

    /// <summary>What the journal shows for a claim; a chest with what was in it.</summary>
    public static void ShowClaimed(GlobalType chest, params ReadOnlySpan<Structs.Value> rewards) =>
        Open<UiCanvas_MissionJournal>().Live()?.AddClaimRewards(chest, rewards);

    /// <summary>The home screen tells it when it opens next.</summary>
    public static void AnnounceCharacter(CharacterType character) => UiCanvas_Home.characterUnlockedInPreviousMission = character;

    /// <summary>During a run. A completed mission also shows what it brings.</summary>
    public static void ShowDailyProgress(SpriteId icon, int progress, int target, int? completedMission)
    {
        if (LevelController.instance.Live()?.energyController.gameplayCanvas.Live() is not UiCanvas_GamePlay screen) return;
        screen.ShowRewardQueueItem(new RewardNoticeItem
        {
            image = icon, text = NumberText.Of(progress, target),
            showOkMark = completedMission is not null, showGlow = completedMission is not null,
        });
        if (completedMission is { } mission) screen.ShowDailyMissionRewards(mission);
    }

    public static void ShowOfferTaken() => Open<UiCanvas_Shop>().Live()?.CreateSpecialOffer();

    /// <summary>Where it was bought.</summary>
    public static void ShowPurchase(Structs.Value[] items, Structs.Value[]? chestContents, bool restored)
    {
        if (Open<UiCanvas_Shop>().Live() is { } shop) shop.ShowBoughtPurchase(items, chestContents);
        else if (Open<UICanvas_SpecialOffer>().Live() is { } offer) offer.ShowBoughtPurchase(items, chestContents);
        else Open<UiCanvas_OfferView>().Live()?.ShowBoughtPurchase(items, chestContents, restored);
    }
}
