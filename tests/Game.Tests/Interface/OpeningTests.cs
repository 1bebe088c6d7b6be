/*
 * Drives the panel manager of a running game and checks which panels are active, loading or still
 * in the node tree afterwards. Each test starts its own host with Start, which returns once the
 * home screen is active and input is allowed, so results are judged against that state. Panels are
 * asked for by kind or followed by the id the request returns; loading goes on only while the host
 * runs frames, so requests are followed by Run, Until or Frame before the outcome is read.
 */
using static Game.Tests.PanelProgram;

namespace Game.Tests;

public sealed class OpeningTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Fifty_panels_in_any_order_leave_nothing_and_input_is_alive(int seed)
    {
        using TestHost host = Start();
        (int nodes, int routines) = (TestHost.NodeCount, TestHost.RoutineCount);
        // Missing has no template among the test content, so requests that cannot succeed are
        // mixed in with the others.
        PanelId[] kinds =
        [
            PanelId.UiCanvas_Home, PanelId.UiCanvas_DailyMissions, PanelId.UiCanvas_LoginCalendar, PanelId.UiCanvas_MissionRewards,
            PanelId.UiCanvas_Leaderboards, PanelId.UiCanvas_CharacterUpgrade, PanelId.UiCanvas_Shop, Missing,
        ];
        // The seed fixes the whole sequence of choices, so a failing case can be repeated.
        Random random = new(seed);
        // Only requests to open raise the count, which is four of the eight draws. Rounds that
        // close, remove or change the time scale come on top, so about a hundred rounds are to be
        // expected.
        for (int opened = 0; opened < 50;)
        {
            PanelId kind = kinds[random.Next(kinds.Length)];
            bool flag = random.Next(2) == 0;
            // With no active panel, Next(0) would give 0 and point at a slot that holds nothing,
            // so the pick is null then and the cases below have to allow for that.
            GUIPanelBase? any = Manager.activePanelCount > 0 ? Manager.activePanels[random.Next(Manager.activePanelCount)] : null;
            switch (random.Next(8))
            {
                case 0 or 1 or 2: Manager.ShowGuiPanelAsync(kind); opened++; break;
                case 3: Manager.ShowGUIPanel(kind, null); opened++; break;
                case 4: Manager.CloseGUIPanel(kind, flag, false); break;
                case 5: any.Live()?.Close(flag, random.Next(4) == 0); break;
                // This takes the node away without going through Close. A draw of 6 without the
                // flag matches no case, and the round only runs its frames.
                case 6 when flag: any.Live()?.Node.Remove(); break;
                case 7: Time.Scale = flag ? 0 : 1; break;
            }
            // Zero to five frames pass, so the next action can meet a panel in the middle of
            // loading or closing, or even fall into the same frame as the last one.
            for (int i = random.Next(6); i > 0; i--) host.Frame();
        }

        // With the time scale at 0, the remaining loads and closings have to finish without game
        // time.
        Time.Scale = 0;
        host.Until(() => Manager.loadingPanelsCount == 0);
        Manager.ShowGUIPanel(PanelId.UiCanvas_Home, null);
        Manager.DestroyBackground();
        host.Run(1);
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
        // Only the home screen is open again, as when the counts were taken, so a higher number
        // would be a node or routine left behind.
        Assert.Equal((nodes, routines), (TestHost.NodeCount, TestHost.RoutineCount));
        // The tap takes the way of a real touch, so it fails if a panel that is gone still blocks
        // the input.
        host.Tap(Manager.GetLatestPanel()!.Node.Child("Content")!.Child("Open")!);
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_DailyMissions));
    }

    [Fact]
    public void Panels_load_one_after_another_and_stay_until_the_next_is_there()
    {
        using TestHost host = Start();
        GUIPanelBase home = Manager.GetLatestPanel()!;
        // The shop is held back by this request until started is set further down, which keeps the
        // two later requests queued behind it.
        BundleLoadRequest late = new("late", 1);
        int shop = Manager.ShowGuiPanelAsync(PanelId.UiCanvas_Shop, ["given"], null, [late]);
        int missing = Manager.ShowGuiPanelAsync(Missing);
        int dialog = Manager.ShowGuiPanelAsync(PanelId.UiCanvas_DailyMissions);
        // Ids go up by one in the order of the requests, and the panel without a template uses one
        // up as well: if the shop gets 5, the others get 6 and 7. The count of 3 covers the one
        // loading and the two queued.
        Assert.Equal((shop + 1, shop + 2, 3), (missing, dialog, Manager.loadingPanelsCount));
        Assert.True(Manager.isPanelActiveOrLoading(PanelId.UiCanvas_Shop) && Manager.isPanelActiveOrLoading(dialog));
        Assert.Equal("UiCanvas_Home, UiCanvas_Shop(loading), UiCanvas_QuitMenu(queued), UiCanvas_DailyMissions(queued)",
            Manager.ActivePanelsDebug());
        Assert.Equal(0, Manager.ShowGuiPanelAsync(PanelId.COUNT));
        host.Run(1);
        // The shop is still loading after a second, so the home screen must not have been put away
        // yet.
        Assert.True(home.TakesTouches());

        late.started = 2;
        host.Until(() => Manager.loadingPanelsCount == 0);
        // The shop has replaced the home screen, the missing panel has dropped out, and the dialog
        // queued behind it has opened all the same.
        Assert.Equal([shop, dialog], Manager.activePanels.Select(panel => panel.id));
        Assert.Equal(["given"], ((TestPanel)Manager.GetInstance(shop)!).Args!);
        Assert.False(Manager.isPanelActiveOrLoading(missing));
    }

    [Fact]
    public void A_panel_that_waits_for_its_background_is_seen_only_when_it_has_been_filled()
    {
        using TestHost host = Start();
        Manager.ShowGuiPanelAsync(PanelId.UiCanvas_Leaderboards);
        Node? panel = null;
        host.Until(() => (panel = Manager.RuntimeUI.Child(nameof(PanelId.UiCanvas_Leaderboards))) != null);
        // This catches the stretch in which the node is already in the tree but must not be seen.
        // Waiting for the active panel alone would miss it.
        Assert.Equal((false, false), (panel!.Active, Manager.isPanelActive(PanelId.UiCanvas_Leaderboards)));
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_Leaderboards));
        Assert.True(panel.Active);
    }

    [Fact]
    public void A_panel_without_a_template_changes_nothing_but_the_log()
    {
        using StringWriter log = new();
        using TestHost host = Start(log);
        Assert.Null(Manager.ShowGUIPanel(Missing, null));
        host.Run(0.5f);
        // Single fails unless exactly one panel is active and returns that one, which is the home
        // screen that must still be usable.
        Assert.True(Assert.Single(Manager.activePanels).TakesTouches());
        Assert.Contains(nameof(PanelId.UiCanvas_QuitMenu) + " does not open", log.ToString(), StringComparison.Ordinal);
    }

    /// <summary>
    /// The first kind throws in show, the second in OnCloseStarted; the second value is the message
    /// of that exception.
    /// </summary>
    [Theory]
    [InlineData(PanelId.UiCanvas_RateMe, "show")]
    [InlineData(PanelId.UiCanvas_Popup, "close")]
    public void A_panel_that_fails_can_still_be_closed(PanelId kind, string fault)
    {
        using TestHost host = Start();
        TestPanel panel = host.Show(kind);
        panel.Close(false, false);
        host.Run(0.5f);
        // The variable still holds its reference, so this is true only because a destroyed
        // component compares equal to null.
        Assert.True(panel == null);
        Assert.True(Manager.GetLatestPanel()!.TakesTouches());
        Assert.Equal([fault], host.TakeErrors().Select(error => error.Message));
    }

    [Theory]
    [InlineData(PanelId.UiCanvas_DailyMissions, true)]
    [InlineData(PanelId.UiCanvas_MissionRewards, false)]
    public void A_dialog_takes_the_touches_of_the_panels_below_and_gives_them_back(PanelId kind, bool othersVisible)
    {
        using TestHost host = Start();
        GUIPanelBase home = Manager.GetLatestPanel()!;
        // In the first case both dialogs are of the same kind, so two instances of one kind must
        // be able to lie on each other.
        TestPanel first = host.Show(PanelId.UiCanvas_DailyMissions), second = host.Show(kind);
        Assert.Equal((othersVisible, false, false), (home.Node.Active, home.TakesTouches(), first.TakesTouches()));
        // Hidden, it shows no closing and has to go all the same.
        first.Close(false, false);
        second.Close(false, false);
        // No frame runs between the last Close and this check: the home screen is back at once,
        // not when the closing has been shown.
        Assert.Equal((true, true), (home.Node.Active, home.TakesTouches()));
        host.Run(0.5f);
        Assert.True(first == null && second == null);
    }

    [Fact]
    public void The_end_of_all_routines_ends_a_loading_panel_and_lets_later_ones_load()
    {
        using TestHost host = Start();
        Manager.ShowGuiPanelAsync(PanelId.UiCanvas_CharacterUpgrade);
        // Waiting for the node, not for the active panel, makes sure that the loading is
        // interrupted halfway.
        host.Until(() => Manager.RuntimeUI.Child(nameof(PanelId.UiCanvas_CharacterUpgrade)) != null);
        Main.instance!.loadMenu("", GameState.MainMenu);
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_Home));
        host.Run(1);
        // The names must be exactly this one, so the half-loaded panel may not stay behind as a
        // child.
        Assert.Equal([nameof(PanelId.UiCanvas_Home)], Enumerable.Range(0, Manager.RuntimeUI.ChildCount).Select(i => Manager.RuntimeUI.Child(i).Name));
        // Show waits until the panel is active, so it would not come back if the interrupted load
        // still held up the queue.
        host.Show(PanelId.UiCanvas_CharacterUpgrade);
    }
}
