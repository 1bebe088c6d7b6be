using System.Runtime.CompilerServices;
using Engine.Tests.Drawing;

namespace Engine.Tests.Host;

/// <summary>Whatever a scene has brought must be free to go when the next one has come.</summary>
public sealed class LeftBehindTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_holds_the_nodes_and_components_of_a_scene_that_was_left(bool drawn)
    {
        using TestHost host = new(new HostOptions { Content = new MemorySource(), Graphics = drawn ? new DrawnPasses() : null });
        List<WeakReference<EngineObject>> old = [.. Furnish(), .. Furnish()];
        host.Run(0.1f);
        // The next scene draws nothing and asks for no collider.
        Scenes.Show(new SceneAsset());
        host.Run(0.2f);
        for (int i = 0; i < 2; i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
        }
        Assert.Empty(old.Select(Held).OfType<string>());
    }

    private static string? Held(WeakReference<EngineObject> reference) =>
        reference.TryGetTarget(out EngineObject? held) ? held.ToString() : null;

    /// <summary>A node with every component that the engine has, and things under way on it. Nothing of it stays on the stack.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static List<WeakReference<EngineObject>> Furnish()
    {
        List<WeakReference<EngineObject>> made = [];
        foreach (Type type in typeof(Node).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract))
        {
            Node node = new(type.Name);
            Component component = node.Add(type);
            made.Add(new WeakReference<EngineObject>(node));
            made.Add(new WeakReference<EngineObject>(component));
            Tween.Move(node, Vector3.One, 100);
            component.Run(Endless());
            component.Delay("OnLate", 100);
            node.Remove(100);
            if (component is AudioSource source) source.PlayOnce(new AudioClip(new float[1_000_000]));
            if (component is EventSystem events) events.Selected = node;
        }
        return made;
    }

    private static IEnumerator<Wait> Endless()
    {
        while (true) yield return Wait.NextFrame;
    }
}
