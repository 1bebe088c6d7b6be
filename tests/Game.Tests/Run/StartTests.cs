namespace Game.Tests.Run;

public sealed class StartTests
{
    [Fact]
    public void A_run_leads_out_of_the_station_onto_the_road()
    {
        using TestHost host = Program.StartInMenu();
        Main.instance!.loadLevel();
        host.Until(() => LevelController.instance.Live()?.InitializeDone == true, 30);
        LevelController level = LevelController.instance!;
        Assert.Equal((1f, GameState.Game), (Time.Scale, Program.State));
        Node player = level.MainCharacterController.MyTransform;
        host.Until(() => level.InitializeState == 10020);
        Assert.Empty(Main.instance.LoadingScreenObjects);
        Assert.InRange(player.Position.Z, 10, 50);
        Assert.False(level.InitializeRoutineHandle.IsRunning);
        Assert.NotNull(level.currentBlock);
    }
}
