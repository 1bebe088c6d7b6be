/*
 * Checks that lane part templates are requested once and shared, and that numbered variants are
 * collected up to the first gap. Files come from memory, and loading goes on only while the host
 * runs frames, so the tests wait with Until before they read results.
 */
namespace Game.Tests;

public sealed class TemplateLoadTests : IDisposable
{
    private const Site Town = Site.MiniScene_MiniTown;
    private const string Coins = "Prefabs/LaneObjects/Collectables/Collectable_Coin/";

    private readonly ResLoad loader;
    /// <summary>
    /// The coin files skip 04 on purpose: 05 exists but must never be reached as a variant.
    /// </summary>
    private readonly LoaderHost game = new(new MemorySource
    {
        ["resources/Prefabs/LaneParts/MiniScene_MiniTown/01.prefab"] = "{}", ["resources/" + Coins + "01.prefab"] = "{}",
        ["resources/" + Coins + "02.prefab"] = "{}", ["resources/" + Coins + "03.prefab"] = "{}",
        ["resources/" + Coins + "05.prefab"] = "{}",
    });

    public TemplateLoadTests() => loader = game.Loader;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_template_is_loaded_once_and_then_known()
    {
        // Slots 0 and 1 ask for the same id and share one request; id 7 has no file, becomes ready
        // all the same and completes to null. Ids count from 0 and files from 1, so id 0 is 01.
        TemplatePreloader templates = Ask(0, 0, 7);
        Assert.Same(templates.resourceRequests[0], templates.resourceRequests[1]);
        Assert.False(templates.IsReady(1));
        game.Until(() => templates.IsReady(0) && templates.IsReady(1) && templates.IsReady(2));
        Node part = templates.CompleteLanePart(0, 0, Town)!;
        Assert.Equal("01", part.Name);
        Assert.Same(part, templates.CompleteLanePart(1, 0, Town));
        Assert.Null(templates.CompleteLanePart(2, 7, Town));

        TemplatePreloader next = Ask(0);
        // No frame has passed since the request, so the template must come from the cache.
        Assert.True(next.IsReady(0));
        Assert.Same(part, next.CompleteLanePart(0, 0, Town));
        loader.ClearLaneObjectCache();
        Assert.NotNull(Ask(0).resourceRequests[0]);

        static TemplatePreloader Ask(params int[] ids)
        {
            TemplatePreloader templates = new(ids.Length);
            for (int slot = 0; slot < ids.Length; slot++) templates.RequestLanePart(slot, ids[slot], Town);
            return templates;
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void Variants_are_loaded_until_a_number_is_missing(int atOnce)
    {
        List<Node> variants = [];
        JobQueue queue = new();
        // A second job for the same kind changes nothing.
        queue.AddJob(new NumberedTemplateLoadJob(atOnce, Coins, variants), false);
        queue.AddJob(new NumberedTemplateLoadJob(atOnce, Coins, variants), false);
        game.Until(() =>
        {
            queue.Run(1);
            return queue.IsEmpty;
        });
        // With five at once the request reaches past the gap, yet the result is the same as one by
        // one.
        Assert.Equal(["01", "02", "03"], variants.Select(static variant => variant.Name));
    }
}
