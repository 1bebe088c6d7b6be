/*
 * Turns the sign at the top left between coins and stunt points, and counts the points up.
 * Tween_FlipTopLeftResource starts a first quarter turn; ShowOtherSide then swaps picture and
 * number while the sign is edge-on and starts the second. UpdateStuntPointsText runs
 * ScrollStuntPoints, which asks for the flip back to coins after its count, as OnFrame does when
 * flipBackTimer runs out. currentTopLeftResource and topLeftResourceFlipOnGoing decide which
 * requests take effect, and ResetCurrencyView stops it all.
 */
namespace Game;

// The sign at the top left shows the coins and, for a while after a stunt, the points of the run.
public sealed partial class UIController
{
    private const float HalfFlip = 0.5f, TimeAfterScroll = 2;

    private static readonly Vector3 Squashed = new(0.8f, 1.2f, 1);

    private long indicatorTween;
    private long flipTween;
    private long shineTween;
    private long shineEndTween;
    private RoutineHandle stuntScroll;
    /// <summary>
    /// The goal of the latest count, not the number on the screen. The -1 counts as 0 when a scroll
    /// begins.
    /// </summary>
    private int shownStuntPoints = -1;
    /// <summary>
    /// Read at the half-way point, so a call during the first quarter turn still changes the number
    /// that appears.
    /// </summary>
    private int flipValue;
    /// <summary>Seconds until the sign turns back; 0 or less when it is not to.</summary>
    private float flipBackTimer = -1;

    public TopLeftResource currentTopLeftResource { get; private set; }
    public bool topLeftResourceFlipOnGoing { get; private set; }

    public void Tween_FlipTopLeftResource(TopLeftResource resource) => Tween_FlipTopLeftResource(resource,
        resource == TopLeftResource.Stunts ? GameStateFlags.GetRunStatistic(StatId.StuntScoreGained) : Data.CurrentCoinAmount);

    /// <summary>A turn under way takes the new number along, not the new sign.</summary>
    public void Tween_FlipTopLeftResource(TopLeftResource resource, int value)
    {
        Tween.Cancel(indicatorTween);
        // Every request disarms the timer, so OnFrame does not ask for a flip again.
        flipBackTimer = -1;
        flipValue = value;
        // Comes after flipValue is stored, or a turn under way would miss the new number.
        if (resource == currentTopLeftResource || topLeftResourceFlipOnGoing) return;
        topLeftResourceFlipOnGoing = true;
        flipTween = Tween.Turn(topLeftCornerIndicator, Vector3.UnitY, 90, HalfFlip, new TweenOptions(Done: ShowOtherSide));
    }

    public void Tween_CoinsReceived()
    {
        Tween.Cancel(indicatorTween);
        indicatorTween = Tween.Scale(topLeftCornerIndicator, Squashed, 1, new TweenOptions(Ease: coinReceivedCurve, From: Vector3.One));
    }

    public void Tween_StuntPointsReceived()
    {
        // Without this the delayed shrinking of an earlier shine would cut the new one short.
        CancelShine();
        shineTween = Tween.Scale(topLeftCornerShine, Vector3.One, 0.5f);
        Tween.Turn(topLeftCornerShine, Vector3.UnitZ, 360, 3);
        shineEndTween = Tween.Scale(topLeftCornerShine, Vector3.Zero, 0.5f, new TweenOptions(Delay: 2));
    }

    /// <summary>Counts up to the run's points.</summary>
    public void UpdateStuntPointsText()
    {
        if (currentTopLeftResource != TopLeftResource.Stunts || topLeftResourceFlipOnGoing) return;
        if (stuntScroll.IsRunning)
        {
            Routines.Shared.Kill(stuntScroll);
            // The killed routine had already set shownStuntPoints to its goal, so the text jumps
            // there and the next count goes on from it.
            CoinCountText.Text = ByteOrderUtil.IntToText(shownStuntPoints);
        }
        stuntScroll = Routines.Shared.Run(ScrollStuntPoints());
        Tween_StuntPointsReceived();
        // A count takes at most the scroll duration and the routine flips 1 second later, so this
        // timer acts only if that flip did not come.
        flipBackTimer = Configs.gameplayUiSettings.stuntScoreScrollDuration + TimeAfterScroll;
    }

    /// <summary>Shows the coins again at once.</summary>
    public void ResetCurrencyView()
    {
        Routines.Shared.Kill(stuntScroll);
        Tween.Cancel(flipTween);
        Tween.Cancel(indicatorTween);
        topLeftCornerIndicatorImage.Sprite = CoinSprite;
        StandStraight();
        CancelShine();
        // Cancelling the tweens leaves the shine at whatever size it had, so it is hidden by hand.
        topLeftCornerShine.LocalScale = Vector3.Zero;
        currentTopLeftResource = TopLeftResource.Coins;
        topLeftResourceFlipOnGoing = false;
        shownCoins = -1;
        shownStuntPoints = 0;
        UpdateCoinsText(false);
        flipBackTimer = -1;
    }

    private void ShowOtherSide()
    {
        bool toStunts = currentTopLeftResource == TopLeftResource.Coins;
        currentTopLeftResource = toStunts ? TopLeftResource.Stunts : TopLeftResource.Coins;
        topLeftCornerIndicatorImage.Sprite = toStunts ? StuntSprite : CoinSprite;
        if (!toStunts) shownCoins = flipValue;
        // Past 90 degrees the sign is seen from behind, so it is mirrored to read the right way
        // round. At 180 degrees it looks the same as unmirrored at 0, which lets StandStraight
        // swap the two unnoticed.
        topLeftCornerIndicator.LocalScale = new Vector3(-1, 1, 1);
        topLeftCornerIndicator.LocalEuler = new Vector3(0, 90, 0);
        CoinCountText.Text = ByteOrderUtil.IntToText(flipValue);
        flipTween = Tween.Turn(topLeftCornerIndicator, Vector3.UnitY, 90, HalfFlip, new TweenOptions(Done: () =>
        {
            topLeftResourceFlipOnGoing = false;
            StandStraight();
            UpdateCoinsText(false);
        }));
    }

    private void CancelShine()
    {
        Tween.Cancel(shineTween);
        Tween.Cancel(shineEndTween);
    }

    private void StandStraight()
    {
        topLeftCornerIndicator.LocalScale = Vector3.One;
        topLeftCornerIndicator.LocalRotation = Quaternion.Identity;
    }

    private IEnumerator<Wait> ScrollStuntPoints()
    {
        GameplayUiSettings settings = Configs.gameplayUiSettings;
        int before = Math.Max(shownStuntPoints, 0);
        shownStuntPoints = GameStateFlags.GetRunStatistic(StatId.StuntScoreGained);
        int added = shownStuntPoints - before;
        // With a whole duration of 2 seconds, going from 100 to 125 points takes 2 * 25 / 125 =
        // 0.4 seconds.
        float whole = settings.stuntScoreScrollDuration;
        // Few new points among many scroll fast.
        float duration = settings.fixedStuntScoreDuration || shownStuntPoints == 0
            ? whole : Math.Min(whole, whole * added / shownStuntPoints);
        for (float elapsed = 0; added > 0 && elapsed < duration; elapsed += MainBase.deltaTime)
        {
            // Half-way from 100 to 125 this gives 112.5, shown as 113. A count from 0 begins with
            // 1.
            int value = (int)MathF.Ceiling(elapsed / duration * added + before);
            CoinCountText.Text = ByteOrderUtil.IntToText(Math.Max(value, 1));
            yield return Wait.NextFrame;
        }
        // The loop ends before elapsed reaches the duration, so the exact goal is written here.
        CoinCountText.Text = ByteOrderUtil.IntToText(shownStuntPoints);
        yield return Wait.Seconds(1);
        Tween_FlipTopLeftResource(TopLeftResource.Coins);
    }
}
