/*
 * Checks for each character that his own scooter stunts replace the clips named "Stunt0", "Stunt1"
 * and so on, play when triggered, and lead back to riding. The model is copied, its vehicle
 * controller gets the overrides, and then each stunt is chosen by StuntType and started by the
 * trigger Stunt.
 */
namespace Game.Tests;

public sealed class RideTests
{
    [Fact]
    public void On_a_scooter_everybody_shows_his_own_stunts_and_rides_on()
    {
        using PlayerHost game = new();
        foreach (CharacterInfo info in game.Loader.characterInfoAsset.Characters)
        {
            CharacterModelAsset asset = info.characterModelAsset!;
            Animator rider = asset.model!.Copy().Get<Animator>()!;
            OverrideController controller = new(asset.vehicleController!);
            Clip[] stunts = asset.GetStuntClipOverrides(StuntVehicleType.Scooter)!;
            AnimationClipOverrides clips = new(controller.Overrides.Count);
            clips.AddRange(controller.Overrides);
            // The index in the name is the same number that StuntType gets below, so the order of
            // the clips decides which one plays.
            for (int i = 0; i < stunts.Length; i++) clips.SetOverride("Stunt" + i, stunts[i]);
            controller.SetOverrides(clips);
            rider.Controller = controller;
            game.Host.Frame();
            // Read after one frame, when the animator has entered its first state; each stunt must
            // come back to it.
            int riding = rider.State().Id;
            for (int i = 0; i < stunts.Length; i++)
            {
                Assert.Same(stunts[i], clips.GetOverride("Stunt" + i));
                rider.SetInt("StuntType", i);
                rider.SetTrigger("Stunt");
                game.Host.Run(0.5f);
                Assert.NotEqual(riding, rider.State().Id);
                // Code waits as long as a stunt takes.
                Assert.Equal(1.667f, rider.State().Length, 0.001f);
                // Together 2 seconds have passed since the trigger, more than the 1.667 of the
                // stunt.
                game.Host.Run(1.5f);
                Assert.Equal(riding, rider.State().Id);
            }
        }
    }
}
