/*
 * Follows panels through opening, stacking and closing, and checks what happens to input and to
 * the shared background meanwhile. Each test starts with the Home panel active. A closing panel
 * leaves the active list at once, but its object lives on until its closing animation ends, so
 * tests run some time before they look at what is destroyed. Comparing a held panel or node with
 * null asks whether it has been destroyed.
 */
using static Game.Tests.PanelProgram;

namespace Game.Tests;

public sealed class ClosingTests
{
    [Fact]
    public void Buttons_and_the_back_key_open_stack_and_close_panels()
    {
        using TestHost host = Start();
        Node open = Manager.GetLatestPanel()!.Node.Child("Content")!.Child("Open")!;
        host.Tap(open);
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_DailyMissions));
        host.Run(0.5f);
        TestPanel dialog = (TestPanel)Manager.GetLatestPanel()!;

        // What lies below the dialog hears nothing.
        host.Tap(open);
        host.Run(0.5f);
        Assert.Equal(2, Manager.activePanelCount);
        host.Tap(dialog.closeButton!.Node);
        Assert.Equal(1, Manager.activePanelCount);
        // Gives the closing time to end, because taps shortly after it are ignored.
        host.Run(0.5f);

        host.Show(PanelId.UiCanvas_DailyMissions);
        host.Press(Key.Escape);
        Assert.Equal(1, Manager.activePanelCount);
        host.Show(PanelId.UiCanvas_LoginCalendar);
        host.Tap(new Vector2(360, 60));
        Assert.Equal(1, Manager.activePanelCount);
    }

    [Fact]
    public void The_second_of_two_quick_taps_does_not_reach_what_lay_below()
    {
        using TestHost host = Start();
        TestPanel dialog = host.Show(PanelId.UiCanvas_DailyMissions);
        Node below = Manager.activePanels[0].Node.Child("Content")!.Child("Open")!;
        host.Tap(dialog.closeButton!.Node);
        host.Run(0.1f);
        // 0.1 seconds after the closing tap, the button underneath is still deaf. The same tap
        // works half a second later, so the block ends by itself.
        host.Tap(below);
        host.Run(0.5f);
        // Checking the loading count as well rules out a panel that was asked for but has not
        // arrived.
        Assert.Equal((1, 0), (Manager.activePanelCount, Manager.loadingPanelsCount));
        host.Tap(below);
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_DailyMissions));
    }

    [Fact]
    public void A_click_in_the_frame_in_which_its_panel_closes_is_dropped()
    {
        using TestHost host = Start();
        TestPanel dialog = host.Show(PanelId.UiCanvas_DailyMissions);
        dialog.closeButton!.OnPointerClick(new PointerEvent());
        // No frame has run since the click, so its action is still waiting when the panel goes.
        // The frame after must leave Home alone in the list, and the tap further down shows that
        // input has recovered.
        dialog.Close(immediate: true, destroyBackground: false);
        host.Frame();
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
        host.Run(0.1f);
        host.Tap(Manager.GetLatestPanel()!.Node.Child("Content")!.Child("Open")!);
        host.Until(() => Manager.isPanelActive(PanelId.UiCanvas_DailyMissions));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, true)]
    [InlineData(0, false)]
    public void The_closing_is_seen_also_while_the_game_stands_still(int animation, bool isSeen)
    {
        using TestHost host = Start();
        TestPanel dialog = host.Show(PanelId.UiCanvas_DailyMissions);
        // With animation 1 or 2 the panel is still there after 0.1 seconds and gone after 0.2;
        // with 0 it is gone at the first look. Game time is stopped, so the animation has to run
        // on real time.
        dialog.Node.GetBelow<UIPanelAnimatorHelper>()!.closeAnimations = [animation];
        Time.Scale = 0;
        dialog.Close(false, false);
        host.Run(0.1f);
        Assert.Equal(isSeen, dialog != null);
        host.Run(0.1f);
        Assert.True(dialog == null);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void A_panel_that_is_still_closing_takes_no_background_from_the_next(int frames)
    {
        using TestHost host = Start();
        TestPanel first = host.Show(PanelId.UiCanvas_Leaderboards);
        first.manualBackgroundClose = false;
        first.Close(false, destroyBackground: false);
        // With 0 the next panel is requested in the very frame of the closing, with 3 while the
        // closing is under way. Both panels use the same kind of background, so the end of the
        // first must not take away what the second needs.
        for (int i = 0; i < frames; i++) host.Frame();
        host.Show(PanelId.UiCanvas_Leaderboards);
        Assert.True(first == null);
        Assert.NotNull(Scenes.First<UIBackground>());
    }

    [Fact]
    public void A_background_stays_for_those_who_want_it_and_goes_with_its_last_user()
    {
        using TestHost host = Start();
        host.Show(PanelId.UiCanvas_Leaderboards);
        Node sky = Scenes.First<UIBackground>()!.Node;
        TestPanel second = host.Show(PanelId.UiCanvas_Leaderboards);
        second.Close(false, destroyBackground: false);
        host.Run(0.5f);
        // Same node as before: the second panel shared the existing background, and closing it
        // without destroyBackground left it in place.
        Assert.Equal((sky, UIBackgroundType.UIBackground_Default), (Scenes.First<UIBackground>()!.Node, Manager.GetCurrentBackground()));

        // Objects of the scene stand before this one: it has a camera of its own, which goes with it.
        int next = Manager.ShowGuiPanelAsync(PanelId.UiCanvas_CharacterUpgrade);
        for (int i = 0; i < 15; i++)
        {
            host.Frame();
            List<UIBackground> skies = [];
            // At every frame of the change some background must be fully opaque, so the old one
            // may go only once the new one covers the scene. The 15 frames must also suffice for
            // loading, since the instance is used right after the loop.
            Scenes.All(skies);
            // The scene does not shine through between them.
            Assert.Contains(skies, static shown => shown.Node.Get<CanvasGroup>()!.Alpha == 1);
        }
        TestPanel upgrade = (TestPanel)Manager.GetInstance(next)!;
        UIBackground background = Scenes.First<UIBackground>()!;
        Assert.Equal((true, true), (sky == null, background.PanelCamera.ActiveInTree));
        upgrade.Close(false, destroyBackground: true);
        // The camera is switched off as soon as closing starts, though it is destroyed only with
        // the background, after the animation.
        Assert.False(background.PanelCamera.Active);
        host.Run(0.5f);
        Assert.True(background.PanelCamera == null);
        Assert.Equal(UIBackgroundType.None, Manager.GetCurrentBackground());

        host.Show(PanelId.UiCanvas_Leaderboards);
        // Loading a level has to clear the background as well, without any call to Close.
        Main.instance!.loadLevel();
        host.Until(() => !Main.instance.menuIsLoading);
        host.Run(0.2f);
        Assert.Null(Scenes.First<UIBackground>());
    }
}
