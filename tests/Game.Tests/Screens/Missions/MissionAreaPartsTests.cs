/*
 * Checks three parts of the mission area on their own: the stamp card, the camera that is dragged
 * sideways, and the older screen with its claims. The parts are built by hand or copied from a
 * prefab and then called directly, without opening the usual mission area panel. Only the camera
 * test does without a started game, since it needs no assets or player data.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

/// <summary>What belongs to the mission area beside the house itself.</summary>
public sealed class MissionAreaPartsTests
{
    /// <summary>New stamps come down above the card; "+" marks them here.</summary>
    [Theory]
    [InlineData(0, 30, false, "1 2 3 4 5 6 7 8 9 10")]
    [InlineData(23, 30, true, "21* 22* 23+ 24 25 26 27 28 29 30")]
    [InlineData(20, 30, true, "21 22 23 24 25 26 27 28 29 30")]
    [InlineData(22, 25, false, "21* 22* 23 24 25")]
    [InlineData(30, 30, false, "20* 21* 22* 23* 24* 25* 26* 27* 28* 29*")]
    [InlineData(5, 5, false, "1* 2* 3* 4* 5*")]
    public void A_card_shows_the_ten_missions_around_the_next_one(int completed, int total, bool newStamp, string expected)
    {
        using TestHost host = Start();
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, completed);
        Mission[] all = ResLoad.instance!.missionsAsset.Missions;
        // The mission list is cut to the wanted length, while the full array stays in a variable
        // for the check of each stamp below.
        ResLoad.instance.missionsAsset.Missions = all[..total];
        StampCard card = ResLoadBase.LoadBundleAsset<Node>("Prefabs/Menu/MissionArea/Stamps", ".prefab", 0)!.Copy().Get<StampCard>()!;
        // Filled twice on purpose: the second filling has to replace the stamps of the first, or
        // the list would be twice as long.
        for (int i = 0; i < 2; i++) card.FillCard(newStamp);
        host.Run(0.5f);
        Assert.Equal(expected, string.Join(' ', Enumerable.Range(0, card.StampsHolder.ChildCount).Select(i =>
        {
            StampTemplate stamp = card.StampsHolder.Child(i).Get<StampTemplate>()!;
            // A new stamp's picture hangs below the positioner with the same index as its place on
            // the card. With 23 done that is stamp 23; with 20 done the card begins at 21, so no
            // place has one.
            bool isNew = stamp.StampImage.Parent == card.NewStampPositioner.Child(i);
            Assert.Equal(all[int.Parse(stamp.StampNumberText.Text, CultureInfo.InvariantCulture) - 1].HelpsWithFixes, stamp.BGFixes.Active);
            return stamp.StampNumberText.Text + (!stamp.StampImage.Active ? "" : isNew ? "+" : "*");
        })));
    }

    /// <summary>
    /// The camera moves against the finger: from 0, a drag of -3 leads to 3, and one of -9 would
    /// lead to 9 but stops at the limit of 5. A camera already outside may move back inwards step
    /// by step: 8 with a drag of 1 gives 7, with no jump to 5.
    /// </summary>
    [Theory]
    [InlineData(0, -3, 3)]
    [InlineData(0, -9, 5)]
    [InlineData(0, 9, -5)]
    [InlineData(8, 1, 7)]
    [InlineData(-5, 0, -5)]
    public void The_camera_follows_the_finger_between_its_limits(float from, float delta, float to)
    {
        using TestHost host = new();
        MissionCamera camera = new Node("Camera") { Position = new Vector3(from, 1, 2) }.Add<MissionCamera>();
        (camera.LeftLimit, camera.RightLimit) = (-5, 5);
        // The 4s in height and depth must have no effect: only X changes.
        camera.MoveCamera(new Vector3(delta, 4, 4));
        Assert.Equal(new Vector3(to, 1, 2), camera.Node.Position);
    }

    /// <summary>Claiming on the old screen brings the small things that stand there from the first repair on.</summary>
    [Fact]
    public void The_old_screen_claims_what_its_card_has_shown()
    {
        using TestHost host = Start();
        MissionFixes area = MissionFixes.Open();
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, 3);
        Player.loadMissions();
        // Asks for the card to be shown; show() uses the request up, so the flag is false
        // afterwards.
        area.ShowCard = true;
        UiCanvas_MissionAreaOld screen = new Node("Old").Add<UiCanvas_MissionAreaOld>();
        screen.StampCard = ResLoadBase.LoadBundleAsset<Node>("Prefabs/Menu/MissionArea/Stamps", ".prefab", 0)!.Copy();
        (screen.StampCardIcon, screen.NextMissionButton) = (new Node("Icon"), new Node("Next"));
        screen.show();
        Assert.Equal((true, false, false, false),
            (screen.StampCard.Active, screen.StampCardIcon.Active, screen.NextMissionButton.Active, area.ShowCard));

        // Two repairs are noted before the card is put away, because putting it away sets off the
        // claims.
        Player.userData.setInt(SaveItemId.MissionFixesDoneCount, 2);
        screen.StampCardVisible(false, false);
        // The three claims need time; the icon and the button for the next mission come with them.
        host.Run(3);
        Assert.Equal((3, true, true), (Player.GetClaimedMissionsCount(), screen.StampCardIcon.Active, screen.NextMissionButton.Active));
        Assert.Equal(1, area.FixingPositions[0].ChildCount);
        for (int i = 0; i < 2; i++) area.TestFixes();
        host.Run(4);
        // Writes 1 for an active child and 0 for a hidden one: "01" means the earlier thing is
        // hidden and the newer one shown in its place.
        Assert.Equal("01", string.Concat(Enumerable.Range(0, area.FixingPositions[0].ChildCount)
            .Select(i => area.FixingPositions[0].Child(i).Active ? 1 : 0)));
    }
}
