/*
 * Checks the wiring of player, cameras and level data on a level that the host opens and holds
 * still, so that the tests call the set-up steps themselves.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class SetupTests : IDisposable
{
    private readonly TestHost host = Program.StartInMenu();
    private readonly LevelController level;

    public SetupTests() => level = host.OpenStillLevel();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Cameras_and_shadow_go_with_the_player_who_begins_a_run()
    {
        // The main camera is already active before the player is set up.
        Assert.Same(CameraController.instance!.mainCamera, MainBase.ActiveCamera);
        level.SetupPlayer();
        Node player = LayerIds.PlayerTransform!;
        player.Position = new Vector3(0, 1, 20);
        // One frame is enough for the dolly to reach the player's new Z of 20.
        host.Frame();
        Assert.Equal(20, level.TransitionCameraDolly.Node.Position.Z);
        Assert.Same(player, level.RunningCameraDolly.Target);
        Assert.Same(player, level.MainCharacterController.Shadow!.Get<SimpleTargetFollower>()!.Target);
    }

    [Fact]
    public void A_run_gets_its_data_once()
    {
        level.InitializeLevelData();
        MTRandom[] generators = level.randGens;
        level.InitializeLevelData();
        // The very same array must remain, as a second set-up with new generators would restart
        // their random sequences.
        Assert.Same(generators, level.randGens);
        Assert.Equal((35, 10, 5), (level.EffectPools.Length, level.PowerupSpawnLimits.Length, generators.Length));
    }
}
