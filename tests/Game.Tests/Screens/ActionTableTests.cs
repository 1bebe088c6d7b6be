/*
 * Sends button ids with their text arguments straight to EventHandler.DefaultBehaviour, without
 * touching a screen, and checks what becomes of the game state, the saved data and the coins. Each
 * test starts a host first, and Actions looks up the current EventHandler.instance at each use.
 * The last test walks through the whole ID enum, so it also guards the table of handlers itself.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class ActionTableTests
{
    private static EventHandler Actions => EventHandler.instance!;

    [Theory]
    [InlineData("", PlayMode.free_run, 0)]
    [InlineData("256", PlayMode.free_run, 0)]
    [InlineData("2", PlayMode.mission, 1)]
    public void A_run_begins_from_the_menu_only(string arg, PlayMode mode, int attempts)
    {
        using TestHost host = Start();
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        // Outside the main menu the same call with the same argument must change nothing, so only
        // the state makes the difference to the second half.
        Main.instance.SetGameState(GameState.MissionArea);
        Actions.DefaultBehaviour(ID.Button_StartGame, arg);
        Assert.Equal((false, PlayMode.None), (Main.instance.menuIsLoading, run.PlayMode));

        Main.instance.SetGameState(GameState.MainMenu);
        Actions.DefaultBehaviour(ID.Button_StartGame, arg);
        Assert.Equal((true, mode, attempts),
            (Main.instance.menuIsLoading, run.PlayMode, Player.userData.getInt(SaveItemId.CurrentMissionAttempts)));
        host.Arrive();
        Assert.True(Actions.inputPressDelay <= 0);
    }

    [Fact]
    public void What_a_repair_still_needs_can_be_bought()
    {
        using TestHost host = Start();
        Structs.Value cost = ResLoad.instance!.MissionFixesAsset.RepairableLevels[0].Costs[0];
        ResLoad.instance.generalConfigsAsset.ResourceBaseCost = 50;
        // He is left one short of the price. The first purchase fills the gap for 50 coins, the
        // second finds nothing missing and takes nothing, which leaves coins - 50.
        Player.GiveCurrency(cost.Type, cost.Amount - 1, CurrencyGainReason.none, false);
        int coins = Player.CurrentCoinAmount;
        for (int i = 0; i < 2; i++) Actions.DefaultBehaviour(ID.Button_BuyResources, ByteOrderUtil.IntToText((int)cost.Type));
        Assert.Equal((cost.Amount, coins - 50), (Player.GetResourceAmount(cost.Type), Player.CurrentCoinAmount));

        Player.userData.setInt(SaveItemId.MissionFixesDoneCount, 1000);
        Actions.DefaultBehaviour(ID.Button_BuyResources, ByteOrderUtil.IntToText((int)cost.Type));
        Assert.Equal(coins - 50, Player.CurrentCoinAmount);
    }

    [Fact]
    public void Every_action_is_harmless_while_its_screen_is_closed()
    {
        using TestHost host = Start();
        // Range(7, 16) starts at 7 and yields 16 numbers, so the ids 7 to 22 have no handler
        // either.
        ID[] unused = [ID.ButtonClose_UICanvas, ID.Button_Pause, ID.Button_Continue, .. Enumerable.Range(7, 16).Select(id => (ID)id)];
        ID[] leaving =
        [
            ID.Button_Menu, ID.Button_StartGame, ID.Button_BackToMenu, ID.Button_CloseApplication, ID.Button_Menu_FreeRun,
            ID.Button_Menu_Mission,
        ];
        // Triggers on the road send them.
        ID[] inRuns = [ID.Event_Mission_Collectable_Tutorial, ID.Event_Mission_Letter_Tutorial, ID.Event_Mission_StuntTutorial];
        foreach (ID id in Enum.GetValues<ID>().Except([ID.LAST]))
        {
            // An id must either have a handler or be listed as unused. A new enum value without a
            // handler fails here, and so does a listed one that gains a handler.
            Assert.True(Actions.HaveHandler(id) != unused.Contains(id), id.ToString());
            if (!leaving.Contains(id) && !inRuns.Contains(id)) Actions.DefaultBehaviour(id, "x");
        }
        host.Run(1);
        Assert.Equal(GameState.MainMenu, Program.State);
    }
}
