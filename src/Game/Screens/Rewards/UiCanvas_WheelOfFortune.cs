namespace Game;

/// <summary>The wheel of fortune. Its free spins come back after a while; whoever has none left gets one for a video.</summary>
public sealed partial class UiCanvas_WheelOfFortune : GUIPanel, IRewardGiver
{
    private const float TickInterval = 1;

    public UiRect wheelToSpin = null!;
    public InputListener spinButton = null!;
    public Image freeSpin = null!;
    /// <summary>For a spin that a video pays.</summary>
    public Image adSpin = null!;
    /// <summary>A child for each segment, which holds the amount's text and the prize's picture.</summary>
    public UiRect WheelTextsHolder = null!;
    public UiText freeSpinTimerText = null!;
    public Node freeSpinTimerTextBg = null!;
    public Material Grayscale = null!;
    /// <summary>Turns the disc to the segment "SpinID", or back to its start with −1.</summary>
    public Animator wheelAnimator = null!;

    private float tickTimer;

    private static DataHandler Data => DataHandler.instance!;
    private static WheelOfFortuneSettings Wheel => ResLoad.instance!.generalConfigsAsset.WheelOfFortune;

    /// <summary>The prizes that have a place on the disc.</summary>
    private ReadOnlySpan<WheelOfFortuneReward> Prizes =>
        Wheel.rewards.AsSpan(0, Math.Min(Wheel.rewards.Length, WheelTextsHolder.Node.ChildCount));

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        ShowPrizes();
        CheckSpinAvailability();
        // The sound of the first spin would come too late otherwise.
        ResLoadBase.LoadBundleAssetAsync<AudioClip>("Audio/Loop/" + LoopingSound.Spin, ".wav", bundleIndex: 0, 1);
    }

    public override void show()
    {
        Data.userData.addInt(SaveItemId.Hint_WoF_Seen_Count, 1);
        ShowOpeningAdvert("WheelOfFortune");
        if (KeldaSdk.Instance.HasBigNative) KeldaSdk.Instance.ShowBigNative();
    }

    public override void updateUI(PanelUpdateKind kind) => CheckSpinAvailability();
    public override void OnCloseAnimationDone() => CheckSpinAvailability();
    protected override void OnFocus(bool focused) => CheckSpinAvailability();

    public override void OnCloseStarted()
    {
        EndSpin();
        UIController.instance.Live()?.UpdateCoinsText(true);
    }

    public override void OnPanelDestroyed() => EndSpin();

    public override void closeButton_Clicked()
    {
        Close(immediate: false, destroyBackground: true);
        GUIPanels.instance!.ShowGuiPanelAsync(PanelId.UiCanvas_Home);
        KeldaSdk.Instance.HideBigNative();
    }

    /// <summary>Gives free spins back when it is time, and shows what the button costs now.</summary>
    public void CheckSpinAvailability()
    {
        int waited = Data.CheckFreeSpinTimer(), spins = Data.GetWheelOfFortuneSpinsLeft();
        bool waits = spins < Wheel.freeSpinsAmount;
        GameLog.Write(this, GameLogLevel.DLevel2, spins < 1 ? "No spins left" : "Spins left: " + ByteOrderUtil.IntToText(spins));
        if (waits)
        {
            int left = Math.Max(Wheel.freeSpinsDurationMinutes * 60 - waited, 0);
            freeSpinTimerText.Text = LocalizationTable.Format(TextId.txt_free_spins_in, left / 3600, left / 60 % 60);
        }
        freeSpinTimerTextBg.Active = freeSpinTimerText.Node.Active = waits;
        Switch(spinButton, !spinRoutine.IsRunning && Prizes.Length > 0, Grayscale);
        freeSpin.Node.Active = spins > 0;
        adSpin.Node.Active = spins < 1;
    }

    protected override void OnFrame()
    {
        tickTimer += Time.Delta;
        if (tickTimer < TickInterval) return;
        tickTimer = 0;
        if (!spinRoutine.IsRunning) CheckSpinAvailability();
    }

    private void ShowPrizes()
    {
        Node places = WheelTextsHolder.Node;
        if (Wheel.rewards.Length != places.ChildCount)
            Log.Warn(string.Create(CultureInfo.InvariantCulture,
                $"The wheel of fortune has {places.ChildCount} places for {Wheel.rewards.Length} prizes."));
        for (int i = 0; i < places.ChildCount; i++)
        {
            Node place = places.Child(i);
            place.Active = i < Prizes.Length;
            if (!place.Active) continue;
            UiText amount = place.Child(0).Get<UiText>()!;
            amount.Text = ByteOrderUtil.IntToText(Prizes[i].amount);
            amount.Color = i == 0 ? new Color(1, 0, 0) : new Color(1, 0.58f, 0);
            place.Child(1).Get<Image>()!.Sprite = ResLoad.GetImageWithGlobalType(Prizes[i].type);
        }
    }
}
