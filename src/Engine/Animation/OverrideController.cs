namespace Engine;

/// <summary>Another controller with some clips replaced. Wrapping one that wraps already is flattened.</summary>
public sealed class OverrideController : Controller
{
    private readonly Clip?[] overrides;
    private ClipInfo[]? infos;

    public OverrideController(Controller inner)
    {
        Name = inner.Name;
        Rules = inner.Rules;
        overrides = inner is OverrideController wrapping ? [.. wrapping.overrides] : new Clip?[inner.Rules.Clips.Length];
    }

    /// <summary>A copy of the list; write it back with <see cref="SetOverrides"/>.</summary>
    public List<ClipOverride> Overrides
    {
        get
        {
            List<ClipOverride> list = new(overrides.Length);
            for (int i = 0; i < overrides.Length; i++) list.Add(new ClipOverride(Rules.Clips[i], overrides[i].Live()));
            return list;
        }
    }

    public override IReadOnlyList<ClipInfo> Clips => infos ??=
    [
        .. Playing().Select((clip, i) => new ClipInfo(Rules.Clips[i].Name, clip.Length)),
        .. overrides.Where(clip => clip != null).Select(clip => new ClipInfo(clip!.Name, clip.Length)),
    ];

    /// <summary>Pairs whose base clip is not the controller's are passed over.</summary>
    public void SetOverrides(IReadOnlyList<ClipOverride> list)
    {
        foreach (ClipOverride pair in list)
            if (Array.IndexOf(Rules.Clips, pair.BaseClip) is >= 0 and var at) overrides[at] = pair.Override.Live();
        infos = null;
        ClipsChanged();
    }

    private protected override Clip[] Playing() => [.. overrides.Select((clip, i) => clip != null ? clip : Rules.Clips[i])];
}
