/*
 * Checks how cameras take over the picture and hand it back: a cut scene that leads through two
 * virtual cameras, and a shake laid over a camera that hangs in a rig. Each test starts its own
 * host, lets simulated time pass and compares with what it noted before the effect began. The
 * cut-scene test has to open a level and set up the player first, since the level's own cameras
 * are its point of comparison.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class CameraSceneTests
{
    [Fact]
    public void A_cut_scene_of_the_hero_plays_and_gives_the_picture_back()
    {
        using TestHost host = Program.StartInMenu();
        host.OpenStillLevel().SetupPlayer();
        host.Run(0.1f);
        // The scene's node is inactive until it plays, so the search has to take in inactive nodes
        // as well.
        CutSceneCameraController scene = Scenes.Roots.Select(static root => root.GetBelow<CutSceneCameraController>(inactive: true)).First(static found => found != null)!;
        Camera before = MainBase.ActiveCamera!;
        VirtualCamera shown = CameraController.instance!.rigBrain.Live!;
        Assert.False(scene.Node.Active);

        scene.ActivateSuperHeroCutScene();
        host.Run(0.1f);
        Assert.Equal(scene.VirtualCamOne, CameraController.instance.rigBrain.Live);
        host.Run(0.6f);
        Assert.Equal((scene.VirtualCamTwo, scene.CutSceneCamera), (CameraController.instance.rigBrain.Live, MainBase.ActiveCamera!.Node));
        // It plays already: nothing is placed anew.
        Vector3 place = scene.VirtualCamTwo.Node.Position;
        scene.ActivateSuperHeroCutScene();
        Assert.Equal(place, scene.VirtualCamTwo.Node.Position);
        List<int> pictures = [];
        // The host runs after each reading, so the four readings lie one second apart, and the
        // index goes back to 0 after 2.
        for (int i = 0; i < 4; i++, host.Run(1)) pictures.Add(scene.BGImageIndex);
        Assert.Equal([0, 1, 2, 0], pictures);
        // Broken off before its second camera was to follow, it leaves nothing behind either.
        for (int i = 0; i < 2; i++)
        {
            // The first pass checks the scene that ran out by itself, the second the one that was
            // ended by hand after one second.
            host.Run(3);
            Assert.Equal((false, before, shown), (scene.Node.Active, MainBase.ActiveCamera, CameraController.instance.rigBrain.Live));
            scene.ActivateSuperHeroCutScene();
            host.Run(1);
            scene.EndSuperHeroCutScene();
        }
    }

    [Fact]
    public void A_shaken_camera_comes_to_rest_where_it_was()
    {
        using TestHost host = new();
        Node rig = new("Rig"), eye = new("Eye", rig) { LocalPosition = new Vector3(0, 2, 0), LocalEuler = new Vector3(10, 0, 0) };
        Quaternion turn = eye.LocalRotation;
        cameraShake shake = rig.Add<cameraShake>();
        host.Run(2.1f);
        // Its first seconds count as a shake that does nothing.
        Assert.Equal((new Vector3(0, 2, 0), 0.5f), (eye.LocalPosition, shake.ShakeSpeed));
        shake.shakeCamera(null, 1, 0.5f, 8, 8, true);
        float moved = 0, turned = 0;
        for (int i = 0; i < 30; i++)
        {
            Vector3 last = eye.LocalPosition;
            host.Frame();
            // A rotation and its negative are the same turn, so the absolute dot product is 1 for
            // no turn at all and falls as the eye turns away.
            turned = MathF.Max(turned, 1 - MathF.Abs(Quaternion.Dot(turn, eye.LocalRotation)));
            // By now it has come to its first place.
            if (i <= 8) continue;
            // While it shakes, the eye stays within 0.5 of the rig's origin and not of its resting
            // place two units above.
            Assert.InRange(eye.LocalPosition.Length(), 0, 0.5f);
            moved += Vector3.Distance(last, eye.LocalPosition);
        }
        Assert.True(turned > 1e-7f && moved > 0.3f);
        host.Run(2.2f);
        Assert.Equal(new Vector3(0, 2, 0), eye.LocalPosition);
        Assert.Equal(1, MathF.Abs(Quaternion.Dot(turn, eye.LocalRotation)), 1e-6f);
    }
}
