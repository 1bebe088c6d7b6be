/*
 * Counts the event systems of the four named scenes together and reports each one after the first.
 */
namespace Game;

/// <summary>With a second event system the interface hears nothing any more.</summary>
public sealed class EventSystemsRule : IContentCheck
{
    private static readonly string[] Scenes = ["init", "Menu", "Level", "ModelPreview"];

    public string Code => "C004";

    public void Check(ContentCheck check)
    {
        // The scenes are joined before counting, so one event system in init and another in Menu
        // are already one too many.
        SceneAsset[] scenes = [.. check.All<SceneAsset>().Where(static scene => Scenes.Contains(scene.Name))];
        EventSystem[] all = [.. scenes.SelectMany(static scene => scene.Root.FindAll<EventSystem>())];
        foreach (EventSystem second in all.Skip(1))
            check.Error(this, second, "", "there is an event system already, and it stays from the start to the end");
    }
}
