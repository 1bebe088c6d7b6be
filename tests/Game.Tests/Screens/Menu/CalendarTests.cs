/*
 * Follows the login calendar over several days by moving the date on and opening the screen again.
 * Both tests set the start of the cycle to 0, so the first opening begins a new row. Stamps tells
 * how far the row has come, while the balance, the popup or the chest show what the day has
 * brought.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class CalendarTests : IDisposable
{
    private readonly TestHost host = Start();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Each_day_brings_its_present_once_and_after_the_last_one_a_new_row_begins()
    {
        Structs.Value[] presents = ResLoad.instance!.generalConfigsAsset.LoginRewards;
        Player.userData.setInt(SaveItemId.LoginCalendarCycleStart, 0);
        // Runs one day longer than the row. With seven presents, day 7 gives 7 % 7 = 0: the first
        // present again and a single stamp.
        for (int day = 0; day <= presents.Length; day++)
        {
            Structs.Value present = presents[day % presents.Length];
            int coins = Player.CurrentCoinAmount;
            UiCanvas_LoginCalendar calendar = host.Open<UiCanvas_LoginCalendar>();
            Assert.Equal(day % presents.Length + 1, Stamps(calendar));
            // The new row is hours away on the day of the last present.
            if (day == presents.Length - 1) Assert.DoesNotMatch("[0-9]d", calendar.ResetsInTimerText.Text);
            host.Run(1.5f);
            // Coins are told by a popup that one tap closes. Other presents come in a chest, which
            // has to be opened, shown to its end and then left.
            if (present.Type == GlobalType.Currency_Coins)
            {
                Assert.Equal((NumberText.Times(present.Amount), coins + present.Amount),
                    (Addon!.BottomText!.Text, Player.CurrentCoinAmount));
                host.TapOn(Addon.OKButton!.Node);
            }
            else
            {
                UiCanvas_MissionRewards chest = host.Await<UiCanvas_MissionRewards>();
                host.Tap(chest.Node);
                host.Run(2);
                Assert.NotEmpty(Tiles(chest.Rewards));
                host.TapOn(chest.Node);
                // The calendar hides what the player has, the chest does not show it again.
                Assert.False(Bar.CoinsHolder.Node.ActiveInTree);
                host.GoBack();
            }
            // Both ways must end on the home screen alone, because the calendar is opened from
            // there again.
            Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
            Assert.Equal(ByteOrderUtil.IntToText(Player.CurrentCoinAmount), Bar.CoinCountText.Text);

            // There is nothing more when he looks again.
            coins = Player.CurrentCoinAmount;
            host.Open<UiCanvas_LoginCalendar>();
            host.Run(2);
            // The two panels are the home screen and the calendar, so no popup or chest has come
            // up over them.
            Assert.Equal((coins, 2), (Player.CurrentCoinAmount, Manager.activePanelCount));
            host.GoBack();
            TestHost.SkipDate(TimeSpan.FromDays(1));
            host.Run(0.1f);
        }
    }

    /// <summary>
    /// Missed days get no stamp: after 3 or 6 days the second visit sets the second one. The row
    /// has 6d 14h left on the first day, so 3d 14h remain after three days and 14h after six. After
    /// seven a new row begins with one stamp and the full time.
    /// </summary>
    [Theory]
    [InlineData(3, 2, "3d 14h")]
    [InlineData(6, 2, "14h ")]
    [InlineData(7, 1, "6d 14h")]
    public void Who_stays_away_goes_on_where_he_was_until_the_week_is_over(int days, int stamps, string left)
    {
        Player.userData.setInt(SaveItemId.LoginCalendarCycleStart, 0);
        host.Open<UiCanvas_LoginCalendar>();
        host.GoBack();
        TestHost.SkipDate(TimeSpan.FromDays(days));
        host.Run(0.1f);
        UiCanvas_LoginCalendar calendar = host.Open<UiCanvas_LoginCalendar>();
        Assert.Equal((stamps, true), (Stamps(calendar), calendar.ResetsInTimerText.Text.Contains(left, StringComparison.Ordinal)));
    }

    private static int Stamps(UiCanvas_LoginCalendar calendar)
    {
        List<LoginRewardTemplate> days = [];
        calendar.Node.GetAllBelow(days);
        // A stamp counts only when it is visible and has reached its full size, so one that is
        // still growing is left out.
        return days.Count(day => day.CollectedImage.Node.ActiveInTree && day.CollectedImage.Node.LocalScale.X == 1);
    }
}
