namespace Game;

/// <summary>The frame of every small message. What stands in it is an add-on, one template for each kind.</summary>
public sealed partial class UiCanvas_Popup : GUIPanel
{
    /// <summary>On a button that does nothing now.</summary>
    public Material Grayscale = null!;
    /// <summary>Holds the add-on of the popup's kind.</summary>
    public UiRect AddonHolder = null!;
    /// <summary>Behind the popup, over the whole picture.</summary>
    public Image BGDarken = null!;

    /// <summary>The popup that closes while the next one loads.</summary>
    private static UiCanvas_Popup? last;

    private RoutineHandle setup;
    private UiCanvas_Popup? next;

    public PopupType PopupTypeSet { get; private set; }

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        TakeOver();
        if (args is null) return;
        SetupPopup((PopupType)args[0]!, (UIBackgroundType)args[1]!, (string)args[2]!, (string)args[3]!, (string)args[4]!, (bool)args[5]!,
            Array.ConvertAll(linkedLoads ?? [], static load => load.asset.Live() as Sprite));
    }

    public void SetupPopup(PopupType popupType, UIBackgroundType backgroundType, string headerText, string upperText,
        string bottomText, bool disableExtraObject, Sprite?[] images)
    {
        PopupTypeSet = popupType;
        setup = Routines.Shared.Run(LoadAddon(addon =>
            addon.Setup(popupType, headerText, upperText, images, bottomText, disableExtraObject)));
    }

    public override void show() => AudioSystem.instance.Live()?.playEffectClip(PopupTypeSet switch
    {
        PopupType.ClaimReward => SoundEffectId.RewardShown,
        PopupType.ClaimRewardLocation => SoundEffectId.SiteUnlock,
        _ => SoundEffectId.Open,
    }, force: false);

    public override void OnCloseStarted()
    {
        Routines.Shared.Kill(setup);
        if (PopupTypeSet == PopupType.ClaimReward) Play(SoundEffectId.RewardCollected);
        if (GUIPanels.instance!.ongoingPanelLoad != PanelId.UiCanvas_Popup) return;
        // The picture is not to get bright between two popups: the first one's darkness stays until it has gone.
        last = this;
        BGDarken.Node.Get<ClipPlayer>()!.Enabled = false;
    }

    /// <summary>What was given while the reward was on display appears now.</summary>
    public override void OnPanelDestroyed()
    {
        if (next != null && !next.isClosing) next.BGDarken.Node.Get<CanvasGroup>()!.Alpha = 1;
        if (PopupTypeSet != PopupType.ClaimReward || UIController.instance.Live() is not UIController bar) return;
        bar.UpdateEnergyText();
        bar.UpdateCoinsText(true);
    }

    protected override void OnFrame()
    {
        // Whatever else opens: the player must be able to answer.
        if (PopupTypeSet == PopupType.UpdateAvailable && !isClosing
            && Tools.FindComponentInParentHierarchy<Raycaster>(Node, int.MaxValue).Live() is { } touches) touches.Enabled = true;
    }

    /// <summary>While the last popup closes, its darkness is enough for both.</summary>
    private void TakeOver()
    {
        if (last != null)
        {
            last.next = this;
            BGDarken.Node.Get<ClipPlayer>()!.Stop();
            BGDarken.Node.Get<CanvasGroup>()!.Alpha = 0;
        }
        last = null;
    }

    private IEnumerator<Wait> LoadAddon(Action<PopupAddon> fill)
    {
        BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync("Prefabs/Menu/PopupAddons/" + PopupTypeSet, ".prefab", bundleIndex: 0, 1);
        do yield return Wait.NextFrame;
        while (!load.IsDone);
        PopupAddon? addon = load.AssetTransform.Live()?.Copy(AddonHolder.Node).Get<PopupAddon>();
        if (addon == null)
        {
            Log.Error("The popup " + PopupTypeSet + " closes: there is no template with an add-on in it.");
            ClosePopupClicked();
            yield break;
        }
        addon.Node.LocalPosition = Vector3.Zero;
        fill(addon);
        if (addon.TimelineClip != null && Node.Get<UIPanelAnimatorHelper>() == null) GiveTimeline(addon.TimelineClip);
        if (addon.DisablePopupDarken) BGDarken.Node.Active = false;
        if (PopupTypeSet == PopupType.SaveBonus && addon.OKButton.Live() is { } button && AdvertsAreOn && !Main.instance!.IsAdAvailable)
            Switch(button, on: false, Grayscale);
        if (PopupTypeSet == PopupType.OutOfEnergy_NoFreeRun) addon.Node.Get<TimerUpdater>().Live()?.SetExternalTimerPasser(TimeToEnergy);
    }

    /// <summary>The first child that closes with an animation closes with the add-on's.</summary>
    private void GiveTimeline(ClipPlayer timeline)
    {
        for (int i = 0; i < Node.ChildCount; i++)
        {
            if (Node.Child(i).Get<UIPanelAnimatorHelper>().Live() is not { } helper) continue;
            helper.TimelineClip = timeline;
            return;
        }
    }

    private static bool AdvertsAreOn => Settings.Features.Live()?.showAdsEnabled == true && !DataHandler.instance!.HasNoAds;

    /// <summary>Seconds until the next energy. In a run nobody else works them out.</summary>
    private static int TimeToEnergy() => UIController.instance.Live() is not UIController bar ? 0
        : Main.instance!.RuntimeStatisticsValues.GameState == GameState.Game ? bar.CalcEnergyRestoreTime() : bar.GetEnergyRestoreTime();
}
