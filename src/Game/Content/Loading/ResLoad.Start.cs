/*
 * Loads the sound effects in one routine, and the items and then the site templates in another,
 * while the queue runs with wide bounds. OnStart sets up the queue and starts both, and each waits
 * frame by frame for its requests. The second routine then applies the config values, prepares the
 * blocks of each site, and reports the end through FirstLoadDone, which does not wait for the
 * sounds.
 */
namespace Game;

// What is loaded once, right after the start.
public sealed partial class ResLoad
{
    /// <summary>Where runs begin. Without this site there is no game.</summary>
    private const Site FirstSite = Site.MiniScene_MiniTown;

    /// <summary>Both bounds of the queue meanwhile: nothing moves yet that could falter.</summary>
    private const int FirstLoads = 200;

    private readonly Dictionary<SoundEffectId, AudioClip> soundEffectClips = [];

    protected override void OnStart()
    {
        if (asyncLoadQueue is { } queue)
        {
            queue.maxPerFrame = queue.maxSimultaneous = FirstLoads;
            queue.disableUpdate = DebugWindow.IsLoadingPaused;
            // The setting is in milliseconds and the queue takes seconds: 2500 becomes 2.5.
            queue.randomSlowLoad = DebugWindow.save.GetInt(DebugPrefKey.SlowDiskSimulation_Int) / 1000f;
        }
        Run(LoadSoundEffectsRoutine(audioBase.Live()?.effectClips ?? []));
        Run(LoadItemsAndSitesRoutine().OrElse(() => MainBase.quit("The items and sites could not be loaded.")));
    }

    private IEnumerator<Wait> LoadSoundEffectsRoutine(SoundEffectId[] effects)
    {
        soundEffectClips.Clear();
        // All requests go out before the first wait, so that the loads can overlap. A load keeps
        // the index of its effect, by which the clip is filed later; entries for None stay null.
        BundleLoadRequest?[] loads = new BundleLoadRequest?[effects.Length];
        for (int i = 0; i < loads.Length; i++)
            if (effects[i] != SoundEffectId.None) loads[i] = LoadBundleAssetAsync<AudioClip>("Audio/Effect/" + effects[i],
                ".wav", bundleIndex: 0, 1);
        for (int i = 0; i < loads.Length; i++)
        {
            if (loads[i] is not { } load) continue;
            while (!load.IsDone) yield return Wait.NextFrame;
            if (load.asset.Live() is AudioClip clip) soundEffectClips.TryAdd(effects[i], clip);
        }
    }

    private IEnumerator<Wait> LoadItemsAndSitesRoutine()
    {
        List<BundleLoadRequest> items = [];
        for (int type = 1; type < (globalTypeInfoAsset.Live()?.infos.Length ?? 0); type++)
            if (globalTypeInfoAsset.HasGlobalTypeFlags((GlobalType)type, GlobalTypeFlags.Skill))
                items.Add(LoadBundleAssetAsync<ItemAsset>("RUdeza/Items/" + (GlobalType)type, ".asset", bundleIndex: 0, 1));
        foreach (BundleLoadRequest load in items)
        {
            while (!load.IsDone) yield return Wait.NextFrame;
            if (load.asset.Live() is not ItemAsset item) continue;
            // For two items of one type the dictionary keeps the first, while the list takes both.
            ItemAssetsDict.TryAdd(item.globalType, item);
            ItemAssetsList.Add(item);
        }

        // Each request sits at its site's number, and entry 0, that of None, stays null.
        // SiteTemplates therefore needs exactly Site.COUNT entries, or the loops below would miss
        // a request.
        BundleLoadRequest?[] sites = new BundleLoadRequest?[SiteTemplates.Length];
        // With a cost of 0 these loads use up none of the queue's bounds.
        for (Site site = Site.None + 1; site < Site.COUNT; site++)
            sites[(int)site] = LoadBundleAssetAsync(GetSiteTemplatePath(site), ".asset", bundleIndex: 0, loadCost: 0);
        // The loads begin at once, not at the end of the frame.
        asyncLoadQueue?.StartPendingLoads();
        for (int i = 1; i < sites.Length; i++)
        {
            while (!sites[i]!.IsDone) yield return Wait.NextFrame;
            SiteTemplates[i] = sites[i]!.asset.Live() as SiteTemplate;
        }
        // Only the first site gets a second, direct load when its request brought nothing; other
        // sites may stay null and are skipped below.
        if (SiteTemplates[(int)FirstSite] == null)
            SiteTemplates[(int)FirstSite] = LoadNeededAsset<SiteTemplate>(GetSiteTemplatePath(FirstSite), ".asset", bundleIndex: 0);
        if (!LoadingBase.fastStartup) yield return Wait.NextFrame;

        ApplyGeneralConfigValues();
        foreach (SiteTemplate? site in SiteTemplates)
        {
            if (site == null) continue;
            site.BuildBlockIndexes();
            site.InitWeights();
            if (site.AllLevelBlockIndexes.Count == 0) Log.Warn("There are no blocks for " + site.site + ": runs have no road there.");
        }
        // Ends the wide bounds from OnStart; sounds that are still waiting now begin at the usual
        // pace.
        if (asyncLoadQueue is { } queue)
            (queue.maxPerFrame, queue.maxSimultaneous) = (BundleLoadQueue.UsualPerFrame, BundleLoadQueue.UsualSimultaneous);
        // Set last, so that whoever sees it finds items, sites and block indexes ready.
        FirstLoadDone = true;
    }
}
