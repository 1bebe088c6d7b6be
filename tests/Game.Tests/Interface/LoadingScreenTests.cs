/*
 * Tests the loading screen's separate jobs: darkening, the start picture, the sign for slow loads
 * and the transparent waiting sign that can stop time. Most tests of darkening and signs first
 * remove the Loading object through OnlyScreen, so that the startup sequence does not change the
 * same screen while they look at it.
 */
namespace Game.Tests;

public sealed class LoadingScreenTests
{
    [Fact]
    public void A_new_darkening_takes_the_place_of_a_fade()
    {
        using TestHost host = Program.Start();
        LoadingScreenBase screen = OnlyScreen();
        Canvas canvas = screen.loadingCanvas.Get<Canvas>()!;
        screen.ShowScreenDarken(true, Color.Black, 1, belowPanels: true);
        host.Run(0.25f);
        // A quarter of a one-second fade gives an alpha near 0.25.
        Assert.InRange(screen.darkening.Color.A, 0.2f, 0.3f);
        Assert.True(canvas.Order < 0);
        // This also has to end the running fade; if that went on, the canvas would still be active
        // a second later.
        screen.ShowScreenDarkenImmediate(false);
        Assert.True(canvas.Order > 0);
        host.Run(1);
        Assert.False(screen.loadingCanvas.Active);
    }

    [Fact]
    public void The_screen_is_free_once_the_darkness_has_faded()
    {
        using TestHost host = Program.Start();
        LoadingScreenBase screen = OnlyScreen();
        screen.ShowScreenDarkenImmediate(true);
        // Fading must not depend on game time, or a paused game would stay dark.
        Time.Scale = 0;
        screen.ShowScreenDarken(false, Color.Black, 0.5f);
        Assert.True(screen.loadingCanvas.Active);
        host.Run(0.6f);
        Assert.False(screen.loadingCanvas.Active);
    }

    [Fact]
    public void The_start_picture_stays_until_the_menu_stands()
    {
        using TestHost host = Program.Start();
        LoadingScreenBase screen = LoadingScreenBase.instance!;
        // The check runs on each poll: until the menu camera exists, the picture alone covers the
        // screen and the loading canvas stays off. The picture is still up when the camera appears
        // and needs a moment more to go.
        host.Until(() =>
        {
            bool menuStands = Scenes.First<MainMenuCamera>() != null;
            if (!menuStands) Assert.True(screen.ShowsStartPicture && !screen.loadingCanvas.Active);
            return menuStands;
        });
        Assert.True(screen.ShowsStartPicture);
        host.Run(1);
        Assert.False(screen.ShowsStartPicture || screen.loadingCanvas.Active);
    }

    [Fact]
    public void The_sign_for_slow_loads_stays_until_all_of_them_are_there()
    {
        using TestHost host = Program.Start();
        LoadingScreenBase screen = OnlyScreen();
        BundleLoadRequest request = new("a", 1);
        // A finish without a matching start must not count. If it lowered the number to -1, two
        // starts and one finish would make 0 and hide the sign too early.
        screen.StuckAsyncLoadFinished(request);
        screen.AsyncLoadStuck(request);
        screen.AsyncLoadStuck(request);
        screen.StuckAsyncLoadFinished(request);
        Assert.True(screen.errorMessageHolder.Active);
        screen.StuckAsyncLoadFinished(request);
        Assert.False(screen.errorMessageHolder.Active);
    }

    [Fact]
    public void Time_that_the_waiting_sign_has_stopped_goes_on_when_it_is_gone()
    {
        using TestHost host = Program.StartInMenu();
        Settings.instance!.featuresAsset = new FeatureOnOff { pauseOnLoadingScreen = true };
        Time.Scale = 0.8f;
        LoadingScreenBase screen = LoadingScreenBase.instance!;
        screen.SetTransparentLoadingScreenVisible(true, LoadingScreenReason.NotEnoughDistanceAvailable);
        // The second request comes while time is already at 0. Only the scale from before the
        // first, 0.8, may be kept, and one call with false ends both.
        screen.SetTransparentLoadingScreenVisible(true, LoadingScreenReason.SuperHeroWaitJob);
        Assert.Equal(0, Time.Scale);
        screen.SetTransparentLoadingScreenVisible(false, LoadingScreenReason.None);
        Assert.Equal(0.8f, Time.Scale);
    }

    /// <summary>Nothing of the start may use the screen meanwhile.</summary>
    private static LoadingScreenBase OnlyScreen()
    {
        Scenes.First<Loading>()!.Node.RemoveNow();
        return LoadingScreenBase.instance!;
    }
}
