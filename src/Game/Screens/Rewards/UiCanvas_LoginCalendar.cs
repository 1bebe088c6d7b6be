namespace Game;

/// <summary>A present for each day on which the player comes. Opening the calendar claims the one that is due.</summary>
public sealed partial class UiCanvas_LoginCalendar : GUIPanel, IRewardGiver
{
    private const int Day = 86400, LongestCycle = 7 * Day;
    /// <summary>Seconds from the opening to the present, in which the stamp can be seen.</summary>
    private const float RewardDelay = 1.5f;

    private Structs.Value dailyReward;
    private Structs.Value[] dailyRewardsFromChest = [];
    private bool justClaimed;
    private bool rewardPopupClosed;
    private RoutineHandle layoutRoutine;

    private static DataHandler Data => DataHandler.instance!;
    private static Structs.Value[] Presents => ResLoad.instance!.generalConfigsAsset.LoginRewards;
    private static int Claimed => Data.ClaimedLoginRewards;
    private static int CycleStart => Data.userData.getInt(SaveItemId.LoginCalendarCycleStart);

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        if (Presents.Length == 0) Log.Warn("The calendar has no presents.");
        UIController.instance.Live()?.EnableDisableResources(false);
        Claim();
        ShowResetTime();
        layoutRoutine = Routines.Shared.Run(ShowDays());
        if (dailyReward.Type == GlobalType.None) return;
        // Nobody closes the calendar unawares before he has seen what he got.
        disableInputsWhenOpened = true;
        overrideInputDisableDelay = RewardDelay;
    }

    public override void show()
    {
        ShowOpeningAdvert("LoginCalendar");
        if (KeldaSdk.Instance.HasBigNative) KeldaSdk.Instance.ShowBigNative();
        Run(StarShow());
    }

    /// <summary>What today's claim has given.</summary>
    public void SetRewards(Structs.Value reward, Structs.Value[]? rewardsFromChest) =>
        (dailyReward, dailyRewardsFromChest) = (reward, rewardsFromChest ?? []);

    public void ShowReward()
    {
        GUIPanels panels = GUIPanels.instance!;
        if (dailyReward.Type == GlobalType.None) return;
        if (dailyRewardsFromChest.Length > 0)
            panels.ShowGuiPanelAsync(PanelId.UiCanvas_MissionRewards,
                UiCanvas_MissionRewards.GetArgs(MissionRewardsKind.ExtraChest, dailyReward.Type, dailyRewardsFromChest));
        else if (dailyReward.Type == GlobalType.Currency_Coins)
        {
            KeldaSdk.Instance.HideBigNative();
            panels.RewardType = "Logindouble";
            panels.ShowRewardAsync(dailyReward.Amount, ResLoad.GetImageAsync(SpriteId.Icon_Coins), canBeDoubled: true);
        }
    }

    public void RewardPopupClosed()
    {
        rewardPopupClosed = true;
        Close(immediate: false, destroyBackground: false);
    }

    public override void OnCloseStarted()
    {
        Routines.Shared.Kill(layoutRoutine);
        layoutRoutine = default;
        if (Main.instance!.OverrideGameStateOnMenuLoaded == GameState.MainMenu) UIController.instance.Live()?.EnableDisableResources(true);
    }

    public override void OnPanelDestroyed()
    {
        if (!rewardPopupClosed) UIController.instance.Live()?.UpdateCoinsText(false);
    }

    /// <summary>
    /// Who stays away for some days goes on where he was, a present a day. After a week, or the day after the last present, he begins anew.
    /// </summary>
    private void Claim()
    {
        int passed = MainBase.SecondsSinceEpochNow - CycleStart, days = passed / Day;
        bool hasAll = Claimed >= Presents.Length;
        bool isOver = CycleStart == 0 || passed >= LongestCycle
            || hasAll && (days >= Presents.Length || Data.GetDaysSinceLastLoginCalendarClaim() >= 1);
        if (isOver) Data.StartNewLoginCalendarCycle();
        else if (hasAll || days < Claimed) return;
        Data.ClaimLoginCalendarReward();
        justClaimed = true;
    }
}
