/*
 * Checks the small panel that tells a player what a mission asks for. Show makes the mission
 * current, copies the template for its type into the runtime UI and fills it with SetTarget, and
 * the tests then compare texts, sizes and sprites of that copy.
 */
namespace Game.Tests;

public sealed class MissionTargetTests
{
    [Fact]
    public void Each_kind_of_mission_shows_what_it_asks_for()
    {
        using TestHost host = Program.StartInMenu();
        Assert.Equal("150 m", Show(0).TargetText!.Text);
        MissionTargetInfo hammers = Show(1);
        Assert.Equal(("Collect hammers", "x  5"), (hammers.HeaderText.Text, hammers.TargetText!.Text));
        Assert.Equal("x 1", Show(4).TargetText!.Text);
        Assert.Equal("30s", Show(5).TargetText!.Text);

        // The progress is set on the shared mission before Show, because the panel reads it while
        // it is being filled: 5 of 20 becomes "5/20".
        Mission grind = MissionsAsset.Find(7)!;
        grind.progress = 5;
        MissionTargetInfo ground = Show(7);
        Assert.Equal(("x20", "5/20"), (ground.TargetText!.Text, ground.TargetProgressText!.Text));
    }

    [Theory]
    [InlineData(3, 0, "SUN", 300)]
    [InlineData(3, 1, "KITE", 300)]
    [InlineData(3, 2, "CLOUD", 355)]
    public void Letters_have_boxes_as_precious_as_the_stars_so_far(int index, int stars, string word, float width)
    {
        using TestHost host = Program.StartInMenu();
        // The completion picks both the word and the box of the same mission: 0 gives neither
        // special sprite, 1 the silver one, 2 the gold one.
        MissionsAsset.Find(index)!.completion = stars;
        MissionTargetInfo info = Show(index);
        info.SetTarget(false, false);
        Node boxes = info.LetterBoxLayout!.Node;
        Assert.Equal(word, string.Concat(Enumerable.Range(0, boxes.ChildCount).Select(i => boxes.Child(i).Child(0).Get<UiText>()!.Text)));
        // Three and four letters share the width 300; five letters widen the plate to 355.
        Assert.Equal(width, info.DiBan!.Size.X);
        Sprite? box = boxes.Child(0).Get<Image>()!.Sprite;
        Assert.Equal((stars == 1, stars > 1), (box == info.SilverLetterBox, box == info.GoldLetterBox));
    }

    private static MissionTargetInfo Show(int mission)
    {
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        run.SetMission(mission);
        // The path depends on the type of the current mission, so SetMission has to come first.
        Node template = ResLoad.LoadNeededAsset<Node>("Prefabs/Menu/Templates/MissionTargetInfos/MissionType_" + run.CurrentMissionType, ".prefab", 0)!;
        MissionTargetInfo info = template.Copy(GUIPanels.instance!.RuntimeUI).Get<MissionTargetInfo>()!;
        info.SetTarget(false, false);
        info.Node.Active = true;
        return info;
    }
}
