/*
 * Covers what a new player meets before the home screen: the question for his age and his data,
 * the links in its text, the way through the settings, and the comic. Each test starts a host of
 * its own as a new player, acts mostly by taps and the back key, and reads the outcome from
 * MainBase.UserDataInstance and the list of active panels. One test runs two hosts after each
 * other on one folder, because progress from the server is taken over only by the next start.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class FirstVisitTests
{
    /// <summary>
    /// The border lies between 15 and 16. At 15 the panel closes right after the age has been
    /// given, from 16 on a second view asks for consent, and 99 is shown as 99+.
    /// </summary>
    [Theory]
    [InlineData(15, false, false)]
    [InlineData(16, true, false)]
    [InlineData(99, true, true)]
    public void The_age_decides_whether_the_player_is_asked_for_his_data(int age, bool isAsked, bool agrees)
    {
        using TestHost host = Program.Start(newPlayer: true);
        UiCanvas_AgeGate gate = host.Await<UiCanvas_AgeGate>();
        EventSystem events = MainBase.DummyEventSystemInstance!;
        // The threshold is 1 only while the question is open. The last line makes sure that
        // another value is in force once the panel has gone.
        Assert.Equal(1, events.DragThreshold);
        // Without an age there is no way on, nor with the back key.
        host.TapOn(gate.PlayButton.Node);
        host.GoBack();
        Assert.Equal((true, 0), (gate.AgeGateView.Node.Active, MainBase.UserDataInstance.getInt(SaveItemId.UserAge)));

        gate.ageSlider.Value = age;
        Assert.Equal(age == 99 ? "99+" : ByteOrderUtil.IntToText(age), gate.ageText.Text);
        // Set beforehand, so that the flag has to be cleared: at 15 without any question, at 16 by
        // the refusal.
        MainBase.UserDataInstance.setFlag(SaveFlagId.ConsentGiven_Analytics, true);
        host.TapOn(gate.PlayButton.Node);
        Assert.Equal(age, MainBase.UserDataInstance.getInt(SaveItemId.UserAge));
        Assert.Equal(isAsked, Manager.isPanelActive(PanelId.UiCanvas_AgeGate));
        if (isAsked) host.TapOn(gate.UserDataView.Node.Child(agrees ? "Accept" : "Deny")!);
        host.Run(1);
        Assert.False(Manager.isPanelActiveOrLoading(PanelId.UiCanvas_AgeGate));
        Assert.Equal((agrees, agrees), (MainBase.UserDataInstance.getFlag(SaveFlagId.ConsentGiven_Analytics),
            MainBase.UserDataInstance.getFlag(SaveFlagId.ConsentGiven_PersonalizedAds)));
        Assert.NotEqual(1, events.DragThreshold);
    }

    [Fact]
    public void Who_looks_for_his_language_first_comes_back_to_the_question()
    {
        using TestHost host = Program.Start(newPlayer: true);
        host.Await<UiCanvas_AgeGate>();
        host.TapOn(Bar.SettingsButton.Node);
        host.TapOn(In(Manager.GetInstance<UiCanvas_Settings>()!, "Content/Plate/Language"));
        // The question, the settings and the list of languages lie above each other. Two steps
        // back would reach the question, and the third shows that it cannot be left that way.
        Assert.Equal(3, Manager.activePanelCount);
        for (int i = 0; i < 3; i++) host.GoBack();
        Assert.Equal([PanelId.UiCanvas_AgeGate], Manager.activePanels.Select(panel => panel.panelType));
    }

    [Fact]
    public void Progress_that_the_server_brings_meanwhile_is_there_at_the_next_start()
    {
        using TempFolder folder = new();
        // The inner block closes the first host, so that the next one starts from what has been
        // written to the folder.
        using (TestHost host = Program.Start(folder.Path, newPlayer: true))
        {
            host.Await<UiCanvas_AgeGate>();
            // Nothing could ever be newer than the second one: it is none that the game has made.
            foreach ((int count, int coins) in new[] { (5000, 100_000), (int.MaxValue, 1) })
            {
                UserData progress = new() { generationCount = count };
                progress.setInt(SaveItemId.Coins, coins);
                PacketHandler.instance!.events.unhandledSaveData = SaveDataPacketBuilder.buildSaveDataPacket(progress);
                // Each packet gets its second to be taken in before the next one replaces it.
                host.Run(1);
            }
        }
        using TestHost next = Program.StartInMenu(folder.Path);
        // The second packet has the higher count but must not win, or he would have about 1 coin.
        // The range leaves room for presents given at the start.
        Assert.InRange(Player.CurrentCoinAmount, 100_000, 110_000);
    }

    [Fact]
    public void Links_open_their_pages_and_leave_the_question_open()
    {
        using TestHost host = Program.Start(newPlayer: true);
        UiCanvas_AgeGate gate = host.Await<UiCanvas_AgeGate>();
        Vector3 text = gate.ageReasoningText.Node.Position;
        // Where the links stand in the text is not known here, so a grid of 8 rows and 16 columns,
        // 128 taps in all, feels for them around its middle.
        for (int y = -60; y < 60; y += 15)
            for (int x = -240; x < 240; x += 30) host.Tap(new Vector2(text.X + x, text.Y + y));
        // Many taps hit the same link, and which is hit first depends on the layout, hence
        // Distinct and Order.
        Assert.Equal(["https://fenwold.example.invalid/privacy", "https://fenwold.example.invalid/terms"], host.OpenedUrls.Distinct().Order());
        Assert.True(gate.AgeGateView.Node.Active);
    }

    [Fact]
    public void The_comic_shows_a_picture_for_each_tap_and_is_told_once()
    {
        using TestHost host = Program.Start(newPlayer: true);
        UiCanvas_AgeGate gate = host.Await<UiCanvas_AgeGate>();
        // Nobody is asked for his data at 9, so the comic follows directly.
        gate.ageSlider.Value = 9;
        gate.PlayClicked();
        UiCanvas_IntroComic comic = host.Await<UiCanvas_IntroComic>();
        host.Run(0.1f);
        // The count serves as a sign of change: as long as it stays the same, no tap has touched
        // the saved data.
        int changes = MainBase.UserDataInstance.generationCount;
        // One picture is there before the first tap, so shown begins at 1, and the tap in the last
        // round ends the comic.
        for (int shown = 1; shown <= comic.ComicImages.Length; shown++)
        {
            Assert.Equal(shown, comic.ComicImages.Count(picture => picture.Active));
            host.Tap(new Vector2(360, 700));
            // While it stands there is nothing to save.
            Assert.Equal(changes, MainBase.UserDataInstance.generationCount);
            host.Run(0.3f);
        }
        host.Run(1);
        Assert.False(Manager.isPanelActiveOrLoading(PanelId.UiCanvas_IntroComic));
        Assert.True(MainBase.UserDataInstance.getFlag(SaveFlagId.IntroComicSeen));
    }
}
