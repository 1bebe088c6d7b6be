namespace Game;

/// <summary>Objects of which a run needs exactly one: without it the run does not begin, or its road does not bend.</summary>
public sealed class SingleObjectsRule : IContentCheck
{
    public string Code => "C005";

    public void Check(ContentCheck check)
    {
        SceneAsset[] run = [.. check.All<SceneAsset>().Where(static scene => scene.Name is "init" or "Level")];
        if (run.Length < 2) return;
        Count<Analytics>();
        Count<RenderTimeCollector>();
        Count<AudioSystem>();
        Count<ViewMatrixSetter>();
        Count<CurveController>();

        void Count<T>() where T : Component
        {
            T[] all = [.. run.SelectMany(static scene => scene.Root.FindAll<T>())];
            if (all.Length == 0) check.Error(this, run[0], "", "there is no " + typeof(T).Name + " in init or Level");
            foreach (T second in all.Skip(1)) check.Error(this, second, "", "there is another " + typeof(T).Name + " during a run");
        }
    }
}
