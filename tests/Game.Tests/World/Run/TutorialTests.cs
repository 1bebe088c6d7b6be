/*
 * Checks the hints that interrupt a run: when they come, that time stands still under them, and
 * which input sets it going again. Each test starts its own host and then waits with host.Until
 * for a state instead of counting on a fixed moment. The static properties look up the current
 * singletons at each read, so they follow a level that is loaded anew. Time.Scale is the common
 * sign: 0 while a hint holds the run, 1 when it is released.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class TutorialTests
{
    private static LevelController Level => LevelController.instance!;
    private static MainCharacterController Player => Level.MainCharacterController;
    /// <summary>
    /// It turns null when the tutorial has ended, and the tests take that as the sign of its end.
    /// </summary>
    private static TutorialSystem? Tutorial => TutorialSystem.instance;

    [Fact]
    public void A_new_player_learns_each_move_in_the_first_mission_and_is_left_alone_after_it()
    {
        using TestHost host = Program.StartInMenu();
        host.StartMission(0);
        // The rows stand in the order in which the tutorial asks. Left and then Right take him
        // from the middle lane to the left one and back, so he is in the middle again for Up and
        // Down.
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
            Assert.Equal(0, Time.Scale);
            UiCanvas_Tutorial shown = GUIPanels.instance!.GetInstance<UiCanvas_Tutorial>()!;
            // For Up and Down both sides of the pair are false, so neither of the two sideways
            // pictures may show.
            Assert.Equal((asked == SwipeType.Left, asked == SwipeType.Right), (shown.SwipeLeft.Node.Active, shown.SwipeRight.Node.Active));
            // Place and lane are kept before the wrong key is pressed. Half a second later both
            // must be unchanged, which shows that only the asked move lets him go on.
            Vector3 place = Player.MyTransform.Position;
            Lane lane = Player.ActiveController.CurrentLane;
            host.Press(wrong);
            host.Run(0.5f);
            Assert.Equal((place, lane), (Player.MyTransform.Position, Player.ActiveController.CurrentLane));
            // Right and Down are answered by a swipe, Left and Up by a key, so both kinds of input
            // are tried in one pass.
            if (asked == SwipeType.Right) host.Swipe(Vector2.UnitX);
            else if (asked == SwipeType.Down) host.Swipe(-Vector2.UnitY);
            else host.Press(key);
            host.Run(0.2f);
            Assert.Equal((SwipeType.None, 1f), (Tutorial.waitForSwipe, Time.Scale));
            Assert.Equal(asked == SwipeType.Left ? Lane.Left : Lane.Middle, Player.ActiveController.CurrentLane);
        }
        // The rest of the lesson is a block in which no hint is awaited. He goes left 8 units
        // after its start and jumps 30 units after it; the last assertion tells whether that took
        // him through without a hit.
        float start = StartOf(BlockIdentifier.STREET_105_TUTOR);
        RunTo(host, start + 8);
        host.Press(Key.Left);
        RunTo(host, start + 30);
        host.Press(Key.Up);
        host.Until(() => MainBase.UserDataInstance.getFlag(SaveFlagId.TutorialDone), 5, 1 / 60f);
        host.Run(0.1f);
        Assert.Null(Tutorial);
        Assert.Equal(1, Time.Scale);
        Assert.False(MainBase.UserDataInstance.getFlag(SaveFlagId.FirstCollisionDone), "He has hit something.");
    }

    [Fact]
    public void The_first_hit_explains_the_gloves_and_the_run_goes_on_when_that_is_read()
    {
        using TestHost host = Program.StartInMenu();
        // The lessons in moving are ended before the mission starts, while FirstCollisionDone
        // stays unset, so the panel awaited below belongs to the first hit.
        MainBase.UserDataInstance.setFlag(SaveFlagId.TutorialDone, true);
        Tutorial!.Done();
        host.StartMission(0);
        host.Until(static () => GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_Tutorial), 20, 1 / 60f);
        host.Run(1);
        float place = Player.MyTransform.Position.Z;
        // None of these three inputs may close the hint: five seconds later time still stands and
        // he is at the same place. Only the tap on OK further down releases him.
        host.Press(Key.Escape);
        host.Press(Key.Up);
        host.Swipe(Vector2.UnitY);
        host.Run(5);
        Assert.Equal((0f, place), (Time.Scale, Player.MyTransform.Position.Z));

        // A star that comes in the same moment waits for the reader; what has opened already doesn't keep him from answering.
        GUIPanels panels = GUIPanels.instance!;
        Level.energyController.gameplayCanvas!.ShowRewardQueueItem(new StarsQueueItem { args = UiCanvas_MissionTargetReched.GetArgs(false, false) });
        host.Run(1);
        Assert.False(panels.isPanelActiveOrLoading(PanelId.UiCanvas_MissionTargetReched));
        // This opens the panel directly, past the queue, so that it is there while OK is tapped.
        panels.ShowGuiPanelAsync(PanelId.UiCanvas_MissionTargetReched, UiCanvas_MissionTargetReched.GetArgs(false, false));
        host.Run(1);

        UiCanvas_Tutorial panel = panels.GetInstance<UiCanvas_Tutorial>()!;
        host.Tap(panel.GloveInfo.Node.Child("OK")!);
        host.Run(1);
        // He doesn't carry out afterwards what was pressed meanwhile.
        Assert.Equal((1f, MoveState.Running), (Time.Scale, Player.ActiveController.MovementState));
        Assert.InRange(Player.MyTransform.Position.Z, place + 1, float.MaxValue);
        Assert.Null(Tutorial);
    }

    [Fact]
    public void The_time_runs_again_when_what_is_explained_cannot_be_shown()
    {
        using TestHost host = Program.StartInMenu(content: new ChangedContent("resources/Prefabs/Menu/Menu_Panels/UiCanvas_Tutorial.prefab", null));
        host.StartMission(0);
        Tutorial!.ShowCollectableInfo(TutorialType.CollectHammer);
        // This short run comes first because the condition of the next wait would also hold if the
        // panel had not been asked for yet.
        host.Run(0.2f);
        host.Until(static () => !GUIPanels.instance!.isPanelActiveOrLoading(PanelId.UiCanvas_Tutorial));
        host.Run(1);
        Assert.Equal(1, Time.Scale);
        // A time scale of 1 alone would not show that he moves, so he also has to get past 80.
        host.Until(static () => Player.MyTransform.Position.Z > 80, 20, 1 / 60f);
    }

    [Fact]
    public void Whoever_leaves_during_a_hint_finds_everything_as_before()
    {
        using TestHost host = Program.StartInMenu();
        // The second round shows that leaving has spoilt nothing: the mission has to ask for Left
        // again, just as in the first.
        for (int run = 0; run < 2; run++)
        {
            host.StartMission(0);
            host.Until(static () => Tutorial!.waitForSwipe == SwipeType.Left, 20, 1 / 60f);
            host.Run(1);
            Main.instance!.loadMenu("", GameState.MainMenu);
            host.Arrive();
            Assert.Equal((SwipeType.None, 1f, GameState.MainMenu), (Tutorial!.waitForSwipe, Time.Scale, Program.State));
        }
    }

    /// <summary>
    /// Each row names a mission and what it explains. With the last value true, something has been
    /// collected before the hint is read, and then the tutorial must be over once the hint is
    /// closed.
    /// </summary>
    [Theory]
    [InlineData(1, TutorialType.CollectHammer)]
    [InlineData(3, TutorialType.CollectLetter)]
    // He takes up the first letter before he reads of them, and the first hammer while the time slows down for it.
    [InlineData(3, TutorialType.CollectLetter, true)]
    [InlineData(1, TutorialType.CollectHammer, true)]
    public void A_mission_explains_what_it_collects(int mission, TutorialType type, bool taken = false)
    {
        using TestHost host = Program.StartInMenu();
        // The first hit counts as explained already, so that the hint on gloves can't come in
        // place of the one awaited.
        MainBase.UserDataInstance.setFlag(SaveFlagId.FirstCollisionDone, true);
        host.StartMission(mission);
        if (taken && type == TutorialType.CollectLetter) Level.energyController.lettersCollected[0] = 'S';
        host.Until(static () => GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_Tutorial), 20, 1 / 60f);
        if (taken && type == TutorialType.CollectHammer) GameStateFlags.SetRunStatistic(StatId.CountMissionItemCollected, 1);
        host.Run(1);
        UiCanvas_Tutorial panel = GUIPanels.instance!.GetInstance<UiCanvas_Tutorial>()!;
        Assert.Equal((type, 0f), (panel.tutorialType, Time.Scale));
        UiRect shown = type == TutorialType.CollectHammer ? panel.CollectableInfo : panel.LetterInfo;
        Assert.True(shown.Node.ActiveInTree && panel.PanelDarken.Node.ActiveInTree);
        // The first argument is the text looked for, so what the panel shows has to be a part of
        // SUNI.
        if (type == TutorialType.CollectLetter) Assert.Contains(shown.Node.Child(2).Child(1).Get<UiText>()!.Text, "SUNI", StringComparison.Ordinal);
        host.Press(Key.Escape);
        host.Run(1);
        // Escape closes this kind of hint. The tutorial is gone only if something was taken: the
        // pair is (1, true) then, and (1, false) otherwise.
        Assert.Equal((1f, taken), (Time.Scale, Tutorial == null));
    }

    [Fact]
    public void Who_can_glide_learns_it_in_his_first_jump()
    {
        using TestHost host = Program.StartInMenu();
        // The character has to be unlocked and selected before the mission starts, because the
        // hint on gliding depends on who runs.
        MainBase.UserDataInstance.setFlag(SaveFlagId.Character_GlimberUnlocked, true);
        DataHandler.instance!.SelectedCharacter = CharacterType.Glimber;
        host.StartMission(2);
        host.Until(static () => Tutorial!.waitForSwipe == SwipeType.Up, 20, 1 / 60f);
        host.Until(static () => GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_Tutorial));
        host.Run(0.6f);
        // The swipe answers the first hint and starts the jump, during which the second hint, for
        // holding, must follow within five seconds.
        host.Swipe(Vector2.UnitY);
        host.Until(static () => Tutorial!.waitForSwipe == SwipeType.Hold, 5, 1 / 60f);
        host.Until(static () => GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_Tutorial));
        host.Run(0.6f);
        Assert.Equal(0, Time.Scale);
        // The touch begins and is not ended in this test, so it stays down as a hold, and he must
        // still be gliding 0.3 seconds later.
        TestHost.Touch(1, TouchPhase.Began, new Vector2(360, 640));
        host.Run(0.3f);
        Assert.Equal((1f, true), (Time.Scale, Player.BasicRunner.GlideInProgress));
        Assert.True(MainBase.UserDataInstance.getFlag(SaveFlagId.GlideTutorialDone));
    }

    private static void RunTo(TestHost host, float z) => host.Until(() => Player.MyTransform.Position.Z >= z, 20, 1 / 60f);

    /// <summary>
    /// The block must already be among the active ones. Otherwise Find yields null and reading its
    /// position throws.
    /// </summary>
    private static float StartOf(BlockIdentifier block) =>
        Level.ActiveBlocks.Find(promise => promise.Template.BlockIdentifier == block)!.Position.Z;
}
