namespace Game;

/// <summary>Files that code asks for by the names of enumerations, without any data that mentions them.</summary>
public sealed class CodeNamesRule : IContentCheck
{
    private static readonly string[] Files =
    [
        .. All("Audio/Effect/", ".wav", SoundEffectId.None), .. All("Audio/Music/", ".wav", MusicTrack.None),
        .. All("Audio/Loop/", ".wav", LoopingSound.None), .. All("Prefabs/Effects/", ".prefab", EffectId.None, EffectId.MAX),
        .. All("RUdeza/CameraRig/", ".asset", CameraShakeType.COUNT),
        .. All("Prefabs/Menu/PopupAddons/", ".prefab", PopupType.None, PopupType.COUNT),
        // Nobody can leave the menu but by closing the window.
        .. All("Prefabs/Menu/Menu_Panels/", ".prefab", PanelId.None, PanelId.UiCanvas_QuitMenu, PanelId.COUNT),
    ];

    public string Code => "C001";

    public void Check(ContentCheck check)
    {
        foreach (GeneralAssetsSettings settings in check.All<GeneralAssetsSettings>())
            foreach (string file in Files) check.Needs(this, settings, "", file);
        foreach (AudioBaseAsset audio in check.All<AudioBaseAsset>())
            foreach (SoundEffectId effect in Enum.GetValues<SoundEffectId>().Except([SoundEffectId.None, .. audio.effectClips]))
                check.Error(this, audio, nameof(audio.effectClips), effect + " is not in the list and would never sound");
        // Every block of a site has at least the first three lane parts.
        foreach (SiteTemplate site in check.All<SiteTemplate>())
            for (int i = 0; i < 3; i++)
                check.Needs(this, site, nameof(site.site), ThemeInfoAsset.GetLanePartPath(site.site, i) + ".prefab");
    }

    private static IEnumerable<string> All<T>(string folder, string ending, params T[] except) where T : struct, Enum =>
        Enum.GetValues<T>().Except(except).Select(value => folder + value + ending);
}
