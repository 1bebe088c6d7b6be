/*
 * Feeds presses, moves and releases to the map controller and reads the result from the animators
 * of two things. The scene and the animator are written in memory, and each trigger leads from any
 * state to one named state, so the final state tells which trigger came last.
 */
namespace Game.Tests;

public sealed class MapTests
{
    private static readonly MemorySource Content = new()
    {
        ["builtin/Map.scene"] = """
            { "nodes": { "Map": { "MapController": { "DragThreshold": 20 } },
              "1": { "Animator": { "Controller": "Thing.controller" } }, "2": { "Animator": { "Controller": "Thing.controller" } } } }
            """,
        ["resources/Thing.controller"] = """
            { "parameters": { "Press": "trigger", "Release": "trigger", "DefaultState": "trigger" },
              "layers": [{ "states": { "Rest": {}, "Pressed": {}, "Released": {}, "Default": {} },
                "go": ["any -> Pressed : Press", "any -> Released : Release", "any -> Default : DefaultState"] }] }
            """,
    };

    /// <summary>"d1" comes down on the first thing, "m20" moves to there, "u" goes up over nothing.</summary>
    [Theory]
    [InlineData("d1 u1", "Released Rest")]
    [InlineData("d1 u1 d2 u2", "Default Released")]
    [InlineData("d1 m20 u1", "Released Rest")]
    [InlineData("d1 m21 u1", "Default Rest")]
    [InlineData("d1 u1 d1 m21 u1", "Released Rest")]
    [InlineData("d1 m21 u", "Pressed Rest")]
    [InlineData("d1 u2", "Pressed Rest")]
    [InlineData("d u1", "Rest Rest")]
    [InlineData("m0 d1 u1", "Rest Rest")]
    public void Things_show_taps_and_drags(string gestures, string states)
    {
        using TestHost host = new(Content, typeof(GameInfo).Assembly);
        Scenes.Load("builtin/Map.scene");
        host.Frame();
        MapController map = MapController.instance!;
        Node[] things = [Scenes.Find("1")!, Scenes.Find("2")!];
        foreach (string step in gestures.Split(' '))
        {
            // For a move the number is the height in the y direction; otherwise it names a thing
            // from 1, and none means nothing was hit.
            int number = step.Length > 1 ? int.Parse(step[1..], CultureInfo.InvariantCulture) : 0;
            if (step[0] == 'm') map.MapInputGiven(MapController.MapInput.InputMoving, new Vector3(0, number, 0), null);
            else
                map.MapInputGiven(step[0] == 'd' ? MapController.MapInput.InputDown : MapController.MapInput.InputUp, default,
                    number == 0 ? null : things[number - 1]);
            // A frame after each step lets the animators act on a trigger before the next one is
            // set.
            host.Frame();
        }
        Assert.Equal(states, string.Join(' ', things.Select(static thing => thing.Get<Animator>()!.State().Name)));
    }
}
