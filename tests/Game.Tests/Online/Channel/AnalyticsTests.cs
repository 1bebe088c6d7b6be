/*
 * Checks what the analytics send by giving them a Notes backend that records names and parameters.
 * The first test plays the calls of one run, with and without consent, and reads the collected
 * trail from the closing event. The second makes single calls before and after Init and compares
 * the whole list as text, so an event too many fails it as surely as a missing one.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class AnalyticsTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_run_reports_its_trail_only_with_the_players_consent(bool consent)
    {
        using TestHost host = Program.StartInMenu();
        LevelController level = host.OpenStillLevel();
        Main.instance!.RuntimeStatisticsValues.PlayMode = PlayMode.free_run;
        MainBase.UserDataInstance.setFlag(SaveFlagId.ConsentGiven_Analytics, consent);
        Notes notes = new();
        Analytics analytics = Analytics.Instance!;
        analytics.backend = notes;
        Block block = new Node("Block") { Position = new Vector3(10, 0, 30) }.Add<Block>();
        (block.MyBlockTemplate, block.LaneObjectPosMult) = (new BlockTemplate { BlockIdentifier = (BlockIdentifier)17 }, 1);

        // Nobody is reported on yet.
        analytics.RunStartClicked(PlayMode.free_run);
        analytics.SiteTaken(Site.MiniScene_MiniTown);
        Assert.Empty(notes.Events);

        analytics.Init(1, "");
        analytics.gameStartedFrom = "character_screen";
        analytics.RunStartClicked(PlayMode.free_run);
        GameStateFlags.SetRunStatistic(StatId.SpeedIncreaseCount, 2);
        // The town comes twice and None once. The encountered list names each site once, the
        // missed list keeps the repeat, and None enters neither.
        foreach (Site site in new[] { Site.MiniScene_MiniTown, Site.MiniScene_MiniTown, Site.None, Site.MiniScene_SweetTown })
        {
            analytics.SiteTaken(site);
            analytics.SiteMissed(site);
        }
        // Offsets are taken from the block and rounded down: x 12.7 - 10 gives 2 and z 40.2 - 30
        // gives 10, while height is left out. At x 9.5 the offset -0.5 becomes -1.
        analytics.PowerupCollected(block, 3, new Vector3(12.7f, 1, 40.2f));
        // The negative factor turns the block's number from 17 into -17 but does not mirror the x
        // offset.
        block.LaneObjectPosMult = -1;
        analytics.PowerupCollected(block, 3, new Vector3(9.5f, 1, 40.2f));
        analytics.Stunt(block, 250, new Vector3(12.7f, 1, 40.2f));
        // A stunt without a block leaves no entry, so the list of stunts holds just the one
        // before.
        analytics.Stunt(null, 250, default);
        // An entry such as [-17,1,3,-10,-30] takes 17 characters and a comma, so 200 would need
        // 3599. The expected length of 950 to 980 shows that the list is cut: 53 entries make 953
        // characters and 54 make 971.
        for (int i = 0; i < 200; i++) analytics.PowerupMissed(block, 1, default);
        analytics.RunEnded(PlayMode.free_run, RunEndReason.death, "Obstacle_H2", 17);

        if (!consent)
        {
            Assert.Empty(notes.Events);
            return;
        }
        Assert.Equal(["GAME_LEVEL_STARTED", "GAME_LEVEL_COMPLETED"], notes.Events.Select(sent => sent.Name));
        Assert.Equal("character_screen", notes.Events[0].Parameters["from"]);
        Dictionary<string, object> end = notes.Events[1].Parameters;
        Assert.Equal("MiniScene_MiniTown,MiniScene_SweetTown", end["sites_encountered"]);
        Assert.Equal("MiniScene_MiniTown,MiniScene_MiniTown,MiniScene_SweetTown", end["sites_missed"]);
        Assert.Equal("[17,3,3,2,10],[-17,3,3,-1,10]", end["powerups_collected"]);
        Assert.Equal("[-17,3,2,10,250]", end["stunts"]);
        Assert.InRange(((string)end["powerups_missed"]).Length, 950, 980);
        // The speed of 3 is the SpeedIncreaseCount of 2 plus one. An absent bonus is sent as empty
        // text, whereas the mission goal of a free run is left out altogether.
        Assert.Equal(("death", "Obstacle_H2", 17, 3, ""),
            (end["result"], end["death_obstacle_id"], end["death_block_id"], end["current_speed"], end["single_run_bonus"]));
        Assert.False(end.ContainsKey("mission_goal"));
    }

    [Fact]
    public void Some_events_need_no_user_and_others_say_what_they_came_from()
    {
        using TestHost host = Program.StartInMenu();
        host.Run(1);
        MainBase.UserDataInstance.setFlag(SaveFlagId.ConsentGiven_Analytics, true);
        Notes notes = new();
        Analytics analytics = Analytics.Instance!;
        analytics.backend = notes;
        // Expected to send nothing, as Init has not named a user yet. The popup and the error
        // below are sent all the same.
        analytics.CurrencyGained(5, CurrencyGainReason.chest);
        analytics.PopupShown("offer");
        // Names and values are paired by position, so "c", which has no value, is dropped.
        analytics.ErrorMessage(4, "late", "here", ["a", "b", "c"], [1, "two"]);
        GUIPanels.instance!.ShowGUIPanel(PanelId.UiCanvas_WheelOfFortune, null);
        analytics.ScreenShown(PanelId.UiCanvas_AgeGate, PanelId.None, null, PopupType.None, null);
        analytics.Init(7, "");
        // With the energy reason none, the currency reason is reported instead; the next call has
        // a reason of its own, timer, which wins.
        analytics.EnergyRestored(1, EnergyGainReason.none, CurrencyGainReason.ad_watched);
        analytics.EnergyRestored(1, EnergyGainReason.timer, CurrencyGainReason.ad_watched);
        Assert.Equal(
        [
            "POPUP_POPUP_SHOWN type=offer",
            "DIAGNOSTICS_ERROR_MESSAGE problem_id=4 message=late stacktrace=here metadata_a=1 metadata_b=two",
            "FORTUNE_WHEEL_SHOWN from=Home",
            "ENERGY_ENERGY_RESTORED value=1 reason=ad_watched",
            "ENERGY_ENERGY_RESTORED value=1 reason=timer",
        ], notes.Events.Select(sent => sent.Name + string.Concat(sent.Parameters.Select(p => $" {p.Key}={p.Value}"))));
    }

    private sealed class Notes : AnalyticsBackend
    {
        public List<(string Name, Dictionary<string, object> Parameters)> Events { get; } = [];

        protected override void SendEvent(string name, Dictionary<string, object> parameters) => Events.Add((name, parameters));
    }
}
