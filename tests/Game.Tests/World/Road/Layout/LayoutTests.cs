/*
 * Checks the creator of level objects and the layout data it reads: replacing one creator by
 * another, finding decorations by name, filtering spawn points, collecting types by prefix and
 * choosing camera values. The host serves a few prefabs from memory, so the decoration test knows
 * every file that can be found. Creators come from Pond's template and are reached through the
 * static instance.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class LayoutTests : IDisposable
{
    private readonly LoaderHost host = new(new MemorySource
    {
        ["resources/Deco/Old_Water_Straight.prefab"] = "{}", ["resources/Deco/Water_Straight.prefab"] = "{}",
        ["resources/Deco/water_empty.prefab"] = "{}", ["resources/Deco/Water_Straight.txt"] = "",
    });

    public void Dispose() => host.Dispose();

    [Fact]
    public void There_is_one_creator_at_a_time()
    {
        LevelLayoutAssetBase layout = Pond.Layout(Pond.Cells("#"));
        LevelObjectsCreatorBase.InstantiateLevelObjectsCreator(layout);
        LevelObjectsCreatorBase first = LevelObjectsCreatorBase.instance!;
        LevelObjectsCreatorBase.InstantiateLevelObjectsCreator(layout);
        // The frame has to pass before the first creator is checked to be gone and the new one to
        // be the instance.
        host.Frame();
        Assert.True(first == null && LevelObjectsCreatorBase.instance != null);
        LevelObjectsCreatorBase.instance.Node.RemoveNow();
        Assert.Throws<InvalidOperationException>(() => LevelObjectsCreatorBase.InstantiateWaterArea(new LevelLayoutConfigsAsset(), layout));
        LevelObjectsCreatorBase.InstantiateLevelObjectsCreator(layout);

        layout.levelLayoutCreatorPrefab = new Node("No creator");
        // Counted while the old creator still stands. The failed call must remove it and leave no
        // half-made copy, so after a frame there are fewer nodes than before.
        int before = TestHost.NodeCount;
        Assert.Throws<InvalidOperationException>(() => LevelObjectsCreatorBase.InstantiateLevelObjectsCreator(layout));
        host.Frame();
        Assert.Null(LevelObjectsCreatorBase.instance);
        Assert.True(TestHost.NodeCount < before);
    }

    [Fact]
    public void Decorations_are_found_by_the_names_of_their_types()
    {
        Pond.LoadDecorations("Deco/", GlobalType.Water_Straight, GlobalType.Water_Empty, GlobalType.Water_Straight);
        // Three requests give one entry: the repeated type adds none, and water_empty gives none
        // for Water_Empty. Names need only contain the type, so Old_Water_Straight counts too,
        // while the .txt file is ignored.
        KeyValuePair<GlobalType, Node?[]> found = Assert.Single(LevelObjectsCreatorBase.DecorativeObjects);
        Assert.Equal(["Old_Water_Straight", "Water_Straight"], found.Value.Select(template => template!.Name).Order());

        LevelLayoutAssetBase layout = new()
        {
            DecorationPointInfos =
            [
                new() { prefabName = "Missing" },
                new() { prefabName = "Water_Straight", position = Vector3.UnitX, rotation = MathX.FromEuler(0, 90, 0) },
            ],
        };
        // The point whose prefab is missing is skipped without an error, so only the second one is
        // made, under the edge node.
        Node made = Assert.Single(LevelObjectsCreatorBase.InstantiateDecosAroundEdges("Deco/", layout, new Node("Edge")));
        Assert.Equal(("Edge", Vector3.UnitX, 90), (made.Parent!.Name, made.Position, MathF.Round(made.Euler.Y)));
    }

    [Fact]
    public void Spawn_points_that_are_taken_are_left_out()
    {
        LevelLayoutAssetBase layout = new() { points = [new() { pos = Vector3.Zero }, new() { pos = Vector3.UnitX }, new() { pos = Vector3.UnitX }] };
        Assert.Equal(3, layout.GetSpawnPositions(SpawnRandomType.None).Count);
        // A point counts as taken by something 0.09 away, but not by something 0.1 away. That
        // removes the origin and keeps both equal points at UnitX, as duplicates are not merged.
        Assert.Equal([Vector3.UnitX, Vector3.UnitX],
            layout.GetSpawnPositionsAwayFrom(SpawnRandomType.None, [new Vector3(0, 0.09f, 0), new Vector3(1, 0.1f, 0)]));
    }

    [Theory]
    [InlineData("water_", 4)]
    [InlineData("", 89)]
    [InlineData("Fire", 0)]
    public void Types_are_collected_by_the_beginning_of_their_names(string prefix, int count)
    {
        List<GlobalType> types = [GlobalType.Hole];
        Assert.Equal(count, LevelLayoutAssetBase.CollectGlobalTypesByPrefix(prefix, types));
        // The list is added to, not cleared: Hole stays first, so four matches make five entries.
        // The prefix water_ finds names such as Water_Straight, so case does not matter.
        Assert.Equal(count + 1, types.Count);
        if (count == 4) Assert.Equal([106, 107, 108, 109], types.Skip(1).Select(type => (int)type));
    }

    [Fact]
    public void The_camera_has_values_of_its_own_until_a_designer_gives_some()
    {
        LevelLayoutConfigsAsset configs = new();
        Assert.Equal(new CameraValues(new Vector3(90, 0, 0), Vector3.Zero, 10.3f), configs.GetFocusCameraValues());
        configs.cameraValues = [new CameraValues(default, Vector3.One, 5)];
        Assert.Equal(5, configs.GetFocusCameraValues().SizeForOrtho);
    }
}
