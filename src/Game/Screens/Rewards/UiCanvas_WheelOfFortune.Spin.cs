namespace Game;

// A spin gives its prize at once: who leaves while the disc still turns has it all the same.
public sealed partial class UiCanvas_WheelOfFortune
{
    /// <summary>Where a player's very first spin ends.</summary>
    private const int FirstPrize = 3;
    private const float SpinTime = 3, StartTime = 0.35f, SettleTime = 0.35f, TurnBackTime = 0.5f;

    private static readonly int SpinId = Animator.Id("SpinID"), PlayId = Animator.Id("Play");

    private RoutineHandle spinRoutine;
    private bool spinSoundPlaying;

    public void SpinWheelButtonClicked()
    {
        if (spinRoutine.IsRunning || Prizes.Length == 0) return;
        if (Data.GetWheelOfFortuneSpinsLeft() > 0) StartSpin();
        else RewardVideo.Show("Spin", "WheelOfFortune", OnSpinAdWatched);
    }

    /// <summary>Has no effect: after the prize's popup the next spin waits for its own tap.</summary>
    public void RewardPopupClosed() { }

    private void OnSpinAdWatched()
    {
        Data.AddSpins(Wheel.extraSpinsFromAd, keepTimer: true);
        // The video can end when the wheel has long been left.
        if (this == null || isClosing) return;
        CheckSpinAvailability();
        StartSpin();
    }

    private void StartSpin()
    {
        float[] weights = new float[Prizes.Length];
        for (int i = 0; i < weights.Length; i++) weights[i] = Prizes[i].chanceWeight;
        int prize = Data.GetWoFSpinCount() < 1 ? Math.Min(FirstPrize, weights.Length - 1) : Tools.doRandomSelect(weights);
        Data.IncreaseWoFSpinCount();
        Data.AddSpins(-1, keepTimer: false);
        spinRoutine = Routines.Shared.Run(Spin(prize));
        CheckSpinAvailability();
    }

    private IEnumerator<Wait> Spin(int prize)
    {
        LogSpin("SpinWheel started");
        WheelOfFortuneReward won = Prizes[prize];
        Data.GiveCurrency(won.type, won.amount, CurrencyGainReason.wheel_of_fortune, updateUi: false);
        if (!MathX.Approximately(wheelToSpin.Node.LocalRotation.Z, 0))
        {
            Turn(-1);
            yield return Wait.Seconds(TurnBackTime);
        }
        Turn(prize);
        yield return Wait.Seconds(StartTime);
        spinSoundPlaying = AudioSystem.instance.Live()?.CreateLoopingEffectSound(LoopingSound.Spin, 1, 1, muffleMusic: false,
            startMuffleFrequency: 0) == true;
        yield return Wait.Seconds(SpinTime - StartTime - SettleTime);
        StopSpinSound();
        yield return Wait.Seconds(SettleTime);

        Play(SoundEffectId.WheelGet);
        wheelToSpin.Node.LocalEuler = new Vector3(0, 0, 360f / WheelTextsHolder.Node.ChildCount * prize);
        LogSpin("SpinWheel ended");
        GUIPanels.instance!.RewardType = "Spindouble";
        GUIPanels.instance.ShowRewardAsync(won.amount, ResLoad.GetImageWithGlobalTypeAsync(won.type)!,
            canBeDoubled: won.type == GlobalType.Currency_Coins);
        spinRoutine = default;
        CheckSpinAvailability();
    }

    private void LogSpin(string text) => GameLog.Write(this, GameLogLevel.DLevel2, text);

    private void Turn(int to)
    {
        wheelAnimator.SetInt(SpinId, to);
        wheelAnimator.SetTrigger(PlayId);
    }

    /// <summary>However the screen goes: nothing of the spin may be heard or come up over what follows.</summary>
    private void EndSpin()
    {
        Routines.Shared.Kill(spinRoutine);
        StopSpinSound();
    }

    private void StopSpinSound()
    {
        if (spinSoundPlaying) AudioSystem.instance.Live()?.ClearLoopingEffectSound();
        spinSoundPlaying = false;
    }
}
