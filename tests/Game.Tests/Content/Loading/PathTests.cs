/*
 * Checks where assets are looked for, how templates are cached, how whole folders are loaded and
 * what the loader's first load leaves behind. A small set of files in memory serves as the
 * content. Prepare makes the loader and gives it just enough theme and lane object data to build
 * paths. Each test disposes the game itself through a using block.
 */
namespace Game.Tests;

public sealed class PathTests
{
    private const string Item = """{ "type": "ItemAsset", "globalType": "Skill_Magnet" }""";

    /// <summary>
    /// Some entries are there as traps: PropsNot begins like Props, and both item files name the
    /// same item. The set is static and shared by the cases, so tests must only read it.
    /// </summary>
    private static readonly MemorySource Files = new()
    {
        ["resources/Prefabs/Effects/Obstacle_Steam.prefab"] = "{}",
        ["resources/Prefabs/Props/A.prefab"] = "{}", ["resources/Prefabs/Props/Deep/B.prefab"] = "{}",
        ["resources/Prefabs/PropsNot/C.prefab"] = "{}",
        ["resources/RUdeza/Sites/MiniScene_MiniTown.asset"] = """{ "type": "SiteTemplate", "site": "MiniScene_MiniTown" }""",
        ["resources/RUdeza/Sites/MiniScene_SweetTown.asset"] = """{ "type": "SiteTemplate", "site": "MiniScene_SweetTown" }""",
        ["resources/RUdeza/Items/Skill_Magnet.asset"] = Item, ["resources/RUdeza/Items/Skill_Pogostick.asset"] = Item,
        ["resources/Audio/Effect/Click.sound"] = """{ "length": 0.1, "layers": [{ "wave": "sine" }] }""",
    };

    /// <summary>
    /// xUnit makes a new instance of the class for each case, so no case sees the caches of
    /// another.
    /// </summary>
    private readonly LoaderHost game = new(Files);

    private ResLoad Prepare()
    {
        ResLoad loader = game.Loader;
        // The second entry gives the theme MiniScene, which then appears as a folder in the paths
        // of obstacles.
        loader.themeInfoAsset = new ThemeInfoAsset { SiteInfos = [new(), new() { Theme = Theme.MiniScene }] };
        loader.laneObjectInfoAsset = new LaneObjectInfoAsset { infos = new LaneObjectInfo[20] };
        // Only the coin and Obstacle_H1 get an entry that is filled in, so other types have no
        // path.
        loader.laneObjectInfoAsset.infos[(int)LaneObjectType.Collectable_Coin] =
            new() { LaneObjectAssetType = LaneObjectAssetType.Collectable, PowerUp = true };
        loader.laneObjectInfoAsset.infos[(int)LaneObjectType.Obstacle_H1] =
            new() { LaneObjectAssetType = LaneObjectAssetType.Obstacle, PowerUp = true };
        return loader;
    }

    /// <summary>
    /// The file number is the variant plus one with at least two digits: 0 gives 01, 8 gives 09 and
    /// 99 gives 100. Obstacles lie below their theme and then below the site or Shared, while
    /// collectables ignore both. A type without a usable entry, or outside the list like -1, has no
    /// path.
    /// </summary>
    [Theory]
    [InlineData(LaneObjectType.Obstacle_H1, false, 0, "Prefabs/LaneObjects/Obstacles/MiniScene/MiniScene_MiniTown/Obstacle_H1/01")]
    [InlineData(LaneObjectType.Obstacle_H1, true, 8, "Prefabs/LaneObjects/Obstacles/MiniScene/Shared/Obstacle_H1/09")]
    [InlineData(LaneObjectType.Collectable_Coin, false, 9, "Prefabs/LaneObjects/Collectables/Collectable_Coin/10")]
    [InlineData(LaneObjectType.Collectable_Coin, true, 99, "Prefabs/LaneObjects/Collectables/Collectable_Coin/100")]
    [InlineData(LaneObjectType.Prop_Building_1, false, 0, null)]
    [InlineData((LaneObjectType)(-1), false, 0, null)]
    public void Templates_lie_where_their_kind_says(LaneObjectType type, bool shared, int variant, string? path)
    {
        using (game)
        {
            Prepare();
            Assert.Equal(path, ResLoad.GetLaneObjectPath(Site.MiniScene_MiniTown, type, shared, variant));
            Assert.Equal(path is null, ResLoad.GetLaneObjectAsync(Site.MiniScene_MiniTown, type, shared, variant) is null);
            // Both entries have PowerUp set, yet only the coin counts: the flag has a meaning only
            // for collectables.
            Assert.Equal(type == LaneObjectType.Collectable_Coin, ResLoad.IsLaneObjectPowerUp(type));
        }
    }

    [Fact]
    public void Templates_are_kept_by_site_until_the_next_menu()
    {
        using (game)
        {
            ResLoad loader = Prepare();
            Node[] templates = [.. Enumerable.Range(0, 5).Select(i => new Node("T" + i))];
            // Asks the caches for the same keys with only the site changing. The expected nodes
            // stand in the order of the calls: shared and own lane object, terrain, lane part,
            // prop.
            void Look(Site site, params Node?[] expected) => Assert.Equal(expected,
            [
                ResLoad.GetLaneObjectCached(site, (LaneObjectType)300, true, 2),
                ResLoad.GetLaneObjectCached(site, (LaneObjectType)300, false, 2), loader.GetSiteTerrainCached(site, 70),
                loader.GetLanePartCached(site, 0), loader.GetPropCached(site, LaneObjectType.Prop_Building_1),
            ]);
            // Type 300 lies beyond the 20 entries of the info list, so the cache must work without
            // looking a type up.
            ResLoad.AddLaneObjectCached((Site)1, (LaneObjectType)300, true, 2, templates[0]);
            ResLoad.AddLaneObjectCached((Site)1, (LaneObjectType)300, false, 2, templates[1]);
            loader.AddSiteTerrainCached((Site)1, 70, templates[2]);
            loader.AddLanePartCached((Site)1, 0, templates[3]);
            loader.AddPropCached((Site)1, LaneObjectType.Prop_Building_1, templates[4]);
            Look((Site)1, templates);
            // Even the shared template is kept by site, so another site finds nothing.
            Look((Site)2, null, null, null, null, null);
            Assert.Same(loader.LoadEffect(EffectId.Obstacle_Steam), loader.LoadEffect(EffectId.Obstacle_Steam));
            Assert.Null(loader.LoadEffect(EffectId.Obstacle_Geysir));
            loader.ClearLaneObjectCache();
            // Clearing the lane objects empties the terrain, lane part and prop caches as well.
            Look((Site)1, null, null, null, null, null);
        }
    }

    /// <summary>
    /// Case and a slash at the end do not matter, and an empty or null ending takes any file.
    /// Folders below count too, so Props gives A and Deep/B, but names must match as a whole:
    /// Prefabs/Pro finds nothing.
    /// </summary>
    [Theory]
    [InlineData("PREFABS/Props", ".prefab", 2)]
    [InlineData("Prefabs/Props/", "", 2)]
    [InlineData("Prefabs/Props", ".PREFAB", 2)]
    [InlineData("Prefabs/Props/Deep", null, 1)]
    [InlineData("Prefabs/Pro", ".prefab", 0)]
    public void Whole_folders_can_be_loaded(string folder, string? ending, int count)
    {
        using (game)
        {
            Assert.Equal(count, ResLoadBase.LoadBundleAssetAll<Node>(folder, ending!, 0).Count(template => template != null));
            BundleLoadRequest[] loads = ResLoadBase.LoadBundleAssetAllAsync<Node>(folder, ending!, 0);
            // Read only for its effect: the getter adds the loader, here after the requests were
            // made.
            _ = game.Loader;
            game.Until(() => loads.All(load => load.IsDone));
            Assert.Equal(count, loads.Count(load => load.AssetTransform != null));
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(60)]
    public void The_first_load_ends_with_what_there_is_and_never_without_the_first_site(int failures)
    {
        using (game)
        {
            // Must be set before Prepare, which makes the loader and so lets its first loads
            // begin.
            game.Features.RandomlyFailResourceLoadPercentage = failures;
            ResLoad loader = Prepare();
            loader.globalTypeInfoAsset = new GlobalTypeInfoAsset { infos = new GlobalTypeInfo[(int)GlobalType.Skill_Pogostick + 1] };
            // Skill_SuperHero is flagged as a skill but has no file, so the first load must also
            // get past an item that is missing.
            foreach (GlobalType item in new[] { GlobalType.Skill_Magnet, GlobalType.Skill_Pogostick, GlobalType.Skill_SuperHero })
                loader.globalTypeInfoAsset.infos[(int)item].flags = (ulong)GlobalTypeFlags.Skill;
            // The list holds an empty id, a double one and, with Fail, one without a file; none of
            // them may hold up the first load.
            loader.audioBase = new AudioBaseAsset
            {
                effectClips = [SoundEffectId.None, SoundEffectId.Click, SoundEffectId.Fail, SoundEffectId.Click],
            };
            game.Until(() => loader.FirstLoadDone);
            // Even when 60 percent of the loads fail, this site has to be there once the first
            // load counts as done.
            Assert.NotNull(loader.SiteTemplates[1]);
            Assert.Equal((5, 15), (ResLoadBase.asyncLoadQueue!.maxPerFrame, ResLoadBase.asyncLoadQueue.maxSimultaneous));
            // With random failures nothing more can be foretold, so the exact results are checked
            // only without them.
            if (failures > 0) return;
            // Only two sites have files; the other places up to 13 stay null instead of stopping
            // the load.
            Assert.Equal([1, 2], Enumerable.Range(0, 14).Where(i => loader.SiteTemplates[i] != null));
            // Both files say that they are the same item: the first one counts.
            Assert.Equal((2, 1, "Skill_Magnet"),
                (loader.ItemAssetsList.Count, loader.ItemAssetsDict.Count, loader.FindItemAsset(GlobalType.Skill_Magnet)!.Name));
            Assert.NotNull(loader.getAudioEffectClip(SoundEffectId.Click));
            Assert.Null(loader.getAudioEffectClip(SoundEffectId.Fail));
        }
    }
}
