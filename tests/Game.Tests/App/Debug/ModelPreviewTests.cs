/*
 * Tests the model preview scene in the running game. The constructor starts the game, waits for
 * the menu and opens the preview through its debug entry, so a test body begins one frame after
 * that press. The tests then act through the preview's own controls and look at where its models,
 * the player and the camera end up. Dispose closes the host again.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class ModelPreviewTests : IDisposable
{
    private readonly TestHost host = Program.StartInMenu(content: ChangedContent.Offline);

    public ModelPreviewTests()
    {
        // The menu must have settled before the debug entry is pressed, since Arrive waits for the
        // running scene change to end.
        host.Arrive();
        new DebugEntries(host).Press("Model preview scene", 20);
        host.Frame();
    }

    private static ModelPreviewSceneController Preview => ModelPreviewSceneController.Instance!;

    public void Dispose() => host.Dispose();

    [Fact]
    public void Every_template_of_the_lists_is_there_and_stands_beside_the_last_one()
    {
        // Choosing no test ends the work for the processor.
        Preview.OnValueChanged_perfTestIndex(0);
        // Sorting by X makes neighbours in this array neighbours in the scene, which the pairwise
        // check of gaps below relies on.
        ModelPreviewSceneController.TemplateInfo[] row =
            [.. Preview.ListInfos.SelectMany(static list => list.ListTemplates).OrderBy(static template => template.InstantiatePos.X)];
        host.Until(() => row[^1].Instance != null, 60);
        host.Run(1);
        Assert.Empty(row.Where(static template => template.Instance == null).Select(static template => template.Path));
        // The gap runs from one model's right edge to the next one's left edge. With the first at
        // 0 and BoundsRight 2, a second with BoundsLeft -1 must stand at 8: 8 - 1 - 0 - 2 = 5.
        Assert.All(row.Zip(row.Skip(1)), static pair =>
            Assert.Equal(5, pair.Second.InstantiatePos.X + pair.Second.BoundsLeft - pair.First.InstantiatePos.X - pair.First.BoundsRight, 0.01f));
        // The player alone stands aside.
        List<MainCharacterController> characters = [];
        Scenes.All(characters);
        Assert.Equal([LayerIds.PlayerTransform], characters.Select(static character => character.Node));
        // The world does not bend from where he stands.
        Assert.Equal(-15, Shader.GetGlobal(Shader.Id("_ViewPoint")).Z);
    }

    [Fact]
    public void The_player_chooses_a_list_and_goes_through_it()
    {
        int list = Array.FindIndex(Preview.ListInfos, static list => list.Name == "Collectables");
        ModelPreviewSceneController.TemplateInfo[] templates = Preview.ListInfos[list].ListTemplates;
        // The dropdown's values lie one above the list's index, so list 0 is chosen with 1.
        Preview.DropdownElement.Value = list + 1;
        host.Until(() => templates[1].Instance != null);
        Preview.ButtonRight();
        Assert.Equal((templates[1].Position.X, templates[1].Name + "\n"), (Preview.Node.Position.X, Preview.UiText1.Text));
        Quaternion before = templates[1].Instance!.Rotation;
        host.Frame();
        // The player stands there too, but the world does not bend from his place.
        Assert.Equal(-15, Shader.GetGlobal(Shader.Id("_ViewPoint")).Z);
        Assert.NotEqual(before, templates[1].Instance!.Rotation);
        Preview.SliderElement.Value = templates.Length;
        Assert.Equal(templates[1].Name + "\n", Preview.UiText1.Text);
        // At the end of the list the button neither goes further nor wraps round to the first
        // model.
        Preview.ButtonRight();
        Assert.Equal(templates.Length, Preview.SliderElement.Value);
    }

    /// <summary>
    /// Columns spread over X from -5 to 5, rows over 140 units of Z: three rows stand 70 apart.
    /// Grouped rows stand 0.01 apart in tens, so the eleventh lies at 140 + 10 * 0.01 = 140.1. A
    /// count of 0, 101 columns or a word gives no copies.
    /// </summary>
    [Theory]
    [InlineData("8", "4", false, "-5 0, -1.67 0, 1.67 0, 5 0, -5 140, -1.67 140, 1.67 140, 5 140")]
    [InlineData("3", "1", false, "-5 0, -5 70, -5 140")]
    [InlineData("11", "1", true, "-5 0, -5 0.01, -5 0.02, -5 0.03, -5 0.04, -5 0.05, -5 0.06, -5 0.07, -5 0.08, -5 0.09, -5 140.1")]
    [InlineData("0", "4", false, "")]
    [InlineData("8", "101", false, "")]
    [InlineData("many", "4", false, "")]
    public void Copies_for_measuring_stand_in_rows(string count, string columns, bool grouped, string places)
    {
        (Preview.perfTestCountInputField.Text, Preview.perfTestColumnCountInputField.Text) = (count, columns);
        Preview.perfTestIndexDropdown.Value = 1;
        if (grouped) Preview.OnClick_TogglePositioning();
        Node? root = Preview.perfTestRoot;
        Assert.Equal(places, root == null ? "" : string.Join(", ", Enumerable.Range(0, root.ChildCount).Select(i =>
            string.Create(CultureInfo.InvariantCulture, $"{root.Child(i).Position.X:0.##} {root.Child(i).Position.Z:0.##}"))));
    }

    [Fact]
    public void Who_leaves_while_textures_are_drawn_comes_back_to_a_whole_menu()
    {
        Preview.OnClick_PerfTestRenderTexture();
        host.Run(0.5f);
        Assert.Equal(0, MainBase.ActiveCamera!.Mask);
        // The same entry that opened the preview leads back to the menu when pressed inside it,
        // and the camera must get back the mask that was 0 while textures were drawn.
        new DebugEntries(host).Press("Model preview scene", 20);
        host.Until(static () => GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_Home));
        Assert.NotEqual(0, MainBase.ActiveCamera!.Mask);
        host.Run(1);
        Assert.True(LayerIds.PlayerTransform!.Get<ViewPoint>()!.Enabled);
        host.StartMission(0);

        // The building that he has just left does not come along.
        new DebugEntries(host).Press("Model preview scene", 20);
        host.Frame();
        Assert.Null(Scenes.Find("KivBase"));
    }
}
