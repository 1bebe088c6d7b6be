/*
 * Plays a series of visits to the game over one save folder and keeps its own count of the coins
 * that the screens announce. Each visit runs Come, the present if one is due, the ranks, the wheel
 * and a chest, and ends with Leave, which decides what the next visit finds on the disk. The field
 * told must equal the player's balance after each visit, so a reward paid twice, lost or shown
 * wrongly breaks the test.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

/// <summary>A player who comes every day. What he has grows by exactly what the screens have told him.</summary>
public sealed class WeekTests : IDisposable
{
    /// <summary>
    /// Each start of the program brings this many coins, so Come adds them to told on every visit
    /// and not just on the first.
    /// </summary>
    private const int StartingPresent = 3000;

    private TempFolder folder = new();
    private TestHost host = null!;
    private int told;

    /// <summary>
    /// Looked up anew each time, because every visit has its own host and its own screens.
    /// </summary>
    private static UiCanvas_Home Home => Manager.GetInstance<UiCanvas_Home>()!;

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Everything_is_paid_once_and_nothing_is_lost()
    {
        (int Day, int? Present, bool Killed)[] visits =
        [
            (0, null, true), (1, 0, true), (1, null, false), (2, 1, true), (2, null, false),
            // His clock is set back, and right again.
            (1, null, false), (3, 2, false), (4, 3, false), (5, 4, false), (6, 0, false),
            // It is a month ahead, and right again.
            (36, 0, false), (7, null, false), (8, 1, false),
        ];
        foreach ((int day, int? present, bool killed) in visits)
        {
            Come(day);
            if (present is { } index) TakePresent(index);
            else Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
            Assert.False(Home.CalendarNotificationImage.Node.ActiveInTree);
            LookAtRanks();
            SpinAll();
            // Must run before the three hours are skipped, as it also lays in the chest that is to
            // be ready then.
            OpenChest();
            // Three hours later the wheel and the chest are ready again, whatever the clock has done before.
            TestHost.SkipDate(TimeSpan.FromHours(3));
            host.Run(2.1f);
            Assert.True(Home.WheelOfFortuneNotificationImage.Node.ActiveInTree && Home.ChestsNotificationImage.Node.ActiveInTree);
            Assert.Equal(told, Player.CurrentCoinAmount);
            Leave(killed);
        }
    }

    private void Come(int day)
    {
        host = Program.Start(folder.Path);
        TestHost.SkipDate(TimeSpan.FromDays(day));
        host.Await<UiCanvas_Home>();
        host.Run(1);
        // Presents are off for day 0, since BeginToPlay marks that day's as collected.
        if (day == 0 && Player.userData.getStat(StatId.CountRuns) < 1) BeginToPlay();
        told += StartingPresent;
    }

    /// <summary>He has run a few times, and knows his way about.</summary>
    private void BeginToPlay()
    {
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, 3);
        Player.userData.setInt(SaveItemId.MissionsClaimedCount, 3);
        Player.userData.setInt(SaveItemId.Hint_WoF_Seen_Count, 100);
        GameStateFlags.AddRunStatistic(StatId.CountRuns, 1);
        // Moves the counted run from the current run into the player's lasting statistics, which
        // Come reads.
        Main.instance!.RuntimeStatisticsValues.CommitRunStatistics(clear: true, subtract: false);
        Player.AddNewChest(GlobalType.Chest_Good, ChestGainReason.free_run_reward);
        // So that his first present is the next day's.
        Player.userData.setFlag(SaveFlagId.LoginRewardCollected, true);
        Player.userData.setInt(SaveItemId.LoginCalendarCycleStart, 0);
        // The home screen is shown again so that it takes up the values written above.
        Manager.ShowGUIPanel(PanelId.UiCanvas_Home, null);
        host.Run(1);
    }

    /// <summary>The calendar has come up by itself.</summary>
    private void TakePresent(int index)
    {
        host.Await<UiCanvas_LoginCalendar>();
        Structs.Value present = ResLoad.instance!.generalConfigsAsset.LoginRewards[index];
        host.Run(1);
        if (present.Type == GlobalType.Currency_Coins)
        {
            Assert.Equal(NumberText.Times(present.Amount), Addon!.BottomText!.Text);
            Collect();
        }
        else
        {
            // A present that is not coins is a chest. Its coins are counted from the tiles, and
            // the calendar behind it still has to be closed.
            EmptyChest();
            host.GoBack();
        }
        host.Run(1);
        Assert.Equal(told, Player.CurrentCoinAmount);
    }

    /// <summary>Every day he comes in first.</summary>
    private void LookAtRanks()
    {
        host.TapOn(Home.LeaderboardsButton.Node);
        host.Await<UiCanvas_Leaderboards>();
        host.Run(4);
        // A prize for the ranks comes up on some visits only, so the popup may be missing.
        if (Addon != null) Collect();
        host.GoBack();
        // Given after the screen is closed, so the score counts for the next look at the ranks.
        Player.Leaderboard_AddUserScore(100000);
    }

    private void SpinAll()
    {
        host.TapOn(Home.WheelOfFortuneButton.Node);
        UiCanvas_WheelOfFortune wheel = host.Await<UiCanvas_WheelOfFortune>();
        // The number is read once, before the first spin. It can be 0 on a second visit the same
        // day, and then nothing is collected.
        for (int left = Player.GetWheelOfFortuneSpinsLeft(); left > 0; left--)
        {
            host.Tap(wheel.spinButton.Node);
            host.Run(5);
            Collect();
        }
        host.GoBack();
    }

    private void OpenChest()
    {
        if (!Player.IsChestReady) return;
        // The slot is still taken, so this chest waits and moves up when the ready one is opened.
        // Without it no chest would be ready three hours later.
        Player.AddNewChest(GlobalType.Chest_Good, ChestGainReason.free_run_reward);
        host.TapOn(Home.ChestsButton.Node);
        host.TapOn(host.Await<UiCanvas_AvailableChests>().OpenNowButton.Node);
        EmptyChest();
    }

    private void Collect()
    {
        // Only coins can be doubled.
        if (Addon!.ExtraGameObject!.ActiveInTree) told += int.Parse(Addon.BottomText!.Text[1..], CultureInfo.InvariantCulture);
        host.TapOn(Addon.OKButton!.Node);
    }

    private void EmptyChest()
    {
        UiCanvas_MissionRewards chest = host.Await<UiCanvas_MissionRewards>();
        host.Tap(chest.Node);
        host.Run(2);
        List<RewardTemplate> tiles = [];
        chest.Rewards.Node.GetAllBelow(tiles);
        // A tile does not tell its type, so coins are recognised by their picture. Other rewards
        // do not count towards told.
        Sprite coins = ResLoad.GetImageWithGlobalType(GlobalType.Currency_Coins)!;
        told += tiles.Where(tile => tile.RewardImage!.Sprite == coins)
            .Sum(tile => int.Parse(tile.RewardAmountText.Text[1..], CultureInfo.InvariantCulture));
        host.TapOn(chest.Node);
    }

    /// <summary>The window is closed, or the process is killed and what is on the disk remains.</summary>
    private void Leave(bool killed)
    {
        TempFolder copy = new();
        // Copied before the host is disposed, so the copy holds just what had reached the disk
        // while the game was running.
        foreach (string file in Directory.GetFiles(folder.Path)) File.Copy(file, copy.File(Path.GetFileName(file)));
        host.Dispose();
        (folder, TempFolder other) = killed ? (copy, folder) : (folder, copy);
        other.Dispose();
    }
}
