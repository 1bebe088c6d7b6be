/*
 * Draws the calendar after Claim has run, so Claimed already includes today's present and
 * justClaimed tells whether the last stamp is new. ShowDays fills a copied row for each day but
 * the last, fills the fixed one for that, waits until the stamp has been seen and then calls
 * ShowReward. StarShow runs beside it and touches only the stars.
 */
namespace Game;

// The days, each with its present, and a stamp on those that have been claimed.
public sealed partial class UiCanvas_LoginCalendar
{
    /// <summary>The pictures show more coins from day to day.</summary>
    private static readonly SpriteId[] CoinPictures =
        [SpriteId.Icon_Coin, SpriteId.Icon_Coins, SpriteId.Icon_Coins_02, SpriteId.Icon_Coins_03];

    public UiText ResetsInTimerText = null!;
    /// <summary>Copied for each day but the last, which has a place of its own.</summary>
    public LoginRewardTemplate LoginRewardTemplate = null!;
    public UiRect RewardsLayout = null!;
    public LoginRewardTemplate LastReward = null!;
    /// <summary>The leaves of the calendar.</summary>
    public Sprite[] DayImg = [];
    /// <summary>Its children twinkle one after another.</summary>
    public UiRect StarParent = null!;

    private void ShowResetTime()
    {
        // An unfinished cycle ends a week after its start, a finished one after as many days as
        // there are presents. With 5 of 7 claimed and two days gone, five days are left; with 5 of
        // 5 claimed, three.
        int left = (Claimed < Presents.Length ? LongestCycle : Claimed * Day) - (MainBase.SecondsSinceEpochNow - CycleStart);
        ResetsInTimerText.Text = LocalizationTable.Format(TextId.txt_resets_in_arg,
            Tools.returnTimeInDaysHoursMinutesSecondsFormat(Math.Clamp(left, 0, LongestCycle)));
    }

    private IEnumerator<Wait> ShowDays()
    {
        Tools.destroyChildren(RewardsLayout.Node);
        // Without presents this is -1: no row is copied and the last day's place is hidden.
        int last = Presents.Length - 1;
        for (int i = 0; i < last; i++)
        {
            LoginRewardTemplate day = LoginRewardTemplate.Node.Copy(RewardsLayout.Node).Get<LoginRewardTemplate>()!;
            // The leaves repeat when there are more days than pictures; DayImg must not be empty
            // if a day is copied.
            day.Day.Sprite = DayImg[i % DayImg.Length];
            if (Presents[i].Type == GlobalType.Currency_Coins && i < CoinPictures.Length)
                ResLoad.ShowAsync(ResLoad.GetImageAsync(CoinPictures[i]), day.RewardIcon);
            Fill(day, i, ByteOrderUtil.IntToText(Presents[i].Amount));
            day.Node.Active = true;
        }
        LastReward.Node.Active = last >= 0;
        if (last >= 0) Fill(LastReward, last, "");
        yield return Wait.Seconds(RewardDelay);
        ShowReward();
    }

    private void Fill(LoginRewardTemplate day, int index, string amount)
    {
        day.DayNumberText.Text = LocalizationTable.Format(TextId.txt_day, index + 1);
        day.RewardSumText.Text = amount;
        if (index >= Claimed) return;
        // Only today's stamp is animated. It is shrunk to nothing before its node is switched on
        // below, so it does not flash up at full size; older stamps appear at once.
        if (justClaimed && index == Claimed - 1)
        {
            day.CollectedImage.Node.LocalScale = Vector3.Zero;
            day.CollectAnim.Enabled = true;
        }
        day.CollectedImage.Node.Active = true;
    }

    private IEnumerator<Wait> StarShow()
    {
        Node stars = StarParent.Node;
        for (int i = 0; i < stars.ChildCount; i++)
        {
            stars.Child(i).Get<ClipPlayer>()!.Play();
            yield return Wait.Seconds(Rng.Shared.Range(0, 2) + 0.5f);
        }
    }
}
