/*
 * Plays the first mission as a new player and goes through the tutorial with key presses. For each
 * of the four moves the game stops, ignores a wrong key and goes on after the right one. Two more
 * moves in the tutorial block then finish the lesson, which removes the TutorialSystem and sets
 * its flag in the save.
 */
namespace Game.Tests.Run;

public sealed class TutorialTests
{
    /// <summary>
    /// These look up the current instance at each use, because loading the level comes after the
    /// test has begun and the tutorial is gone at its end.
    /// </summary>
    private static LevelController Level => LevelController.instance!;
    private static MainCharacterController Player => Level.MainCharacterController;
    private static TutorialSystem? Tutorial => TutorialSystem.instance;

    [Fact]
    public void A_new_player_learns_each_move_in_the_first_mission_and_is_left_alone_after_it()
    {
        using TestHost host = Program.StartInMenu();
        StartFirstMission(host);
        foreach ((SwipeType asked, Key key, Key wrong) in new[]
        {
            (SwipeType.Left, Key.Left, Key.Up), (SwipeType.Right, Key.Right, Key.Left),
            (SwipeType.Up, Key.Up, Key.Down), (SwipeType.Down, Key.Down, Key.Up),
        })
        {
            host.Until(() => Tutorial!.waitForSwipe != SwipeType.None, 20, 1 / 60f);
            Assert.Equal(asked, Tutorial!.waitForSwipe);
            host.Until(static () => GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_Tutorial));
            host.Run(0.6f);
            // Time stands still until the right key comes, so the wrong one must change neither
            // place nor lane.
            Assert.Equal(0, Time.Scale);
            Vector3 place = Player.MyTransform.Position;
            Lane lane = Player.ActiveController.CurrentLane;
            host.Press(wrong);
            host.Run(0.5f);
            Assert.Equal((place, lane), (Player.MyTransform.Position, Player.ActiveController.CurrentLane));
            host.Press(key);
            host.Run(0.2f);
            Assert.Equal((SwipeType.None, 1f), (Tutorial.waitForSwipe, Time.Scale));
        }
        // The block is looked up after the four lessons, and the two moves are timed by distance
        // from its start.
        float start = StartOf(BlockIdentifier.STREET_105_TUTOR);
        RunTo(host, start + 1);
        host.Press(Key.Left);
        RunTo(host, start + 16);
        host.Press(Key.Up);
        host.Until(() => MainBase.UserDataInstance.getFlag(SaveFlagId.TutorialDone), 5, 1 / 60f);
        host.Run(0.1f);
        Assert.Null(Tutorial);
        Assert.Equal(1, Time.Scale);
        Assert.False(MainBase.UserDataInstance.getFlag(SaveFlagId.FirstCollisionDone), "He has hit something.");
    }

    private static void StartFirstMission(TestHost host)
    {
        // The mission must be chosen before the button's event, which carries only the play mode,
        // as a number in text.
        DataHandler.instance!.SelectedMissionIndex = 0;
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, ((int)PlayMode.mission).ToString(CultureInfo.InvariantCulture), null);
        host.Until(() => LevelController.instance.Live()?.InitializeDone == true, 30);
    }

    private static void RunTo(TestHost host, float z) => host.Until(() => Player.MyTransform.Position.Z >= z, 20, 1 / 60f);

    /// <summary>
    /// Find yields nothing for a block that is not among the active ones, so this may be called
    /// only while the block is laid out.
    /// </summary>
    private static float StartOf(BlockIdentifier block) =>
        Level.ActiveBlocks.Find(promise => promise.Template.BlockIdentifier == block)!.Position.Z;
}
