/*
 * Checks which sites a mask lets through and that the content gives the layers distinct numbers.
 */
namespace Game.Tests;

public sealed class LayerIdsTests
{
    /// <summary>
    /// An empty mask sets no limit: None lets a site through just as Any does. Site.None does not
    /// pass a mask that names a place.
    /// </summary>
    [Theory]
    [InlineData(Site.MiniScene_MiniTown, SiteMask.None, true)]
    [InlineData(Site.Highway_SpaceStation, SiteMask.Any, true)]
    [InlineData(Site.MiniScene_MiniTown, SiteMask.MiniTown, true)]
    [InlineData(Site.MiniScene_SweetTown, SiteMask.MiniTown, false)]
    [InlineData(Site.None, SiteMask.MiniTown, false)]
    public void Masks_of_sites(Site site, SiteMask mask, bool passes) => Assert.Equal(passes, LayerIds.IsSiteInMask(site, mask));

    [Fact]
    public void The_content_gives_every_layer_a_number_of_its_own()
    {
        using TestHost host = new(TestHost.Content);
        int[] layers =
        [
            LayerIds.layer_Default, LayerIds.layer_Object, LayerIds.layer_Enemy, LayerIds.layer_Enemy_ignore_raycast,
            LayerIds.layer_Terrain, LayerIds.layer_MainCharacter, LayerIds.layer_Projectile, LayerIds.layer_InputLayer,
            LayerIds.layer_UI, LayerIds.layer_Trigger, LayerIds.layer_Obstacle, LayerIds.layer_Ramp, LayerIds.layer_Collectable,
            LayerIds.layer_AITrigger, LayerIds.layer_StuntTrigger,
        ];
        // Fifteen different numbers could still include a single -1, so that is checked by itself.
        // A layer added to the list changes the 15 too.
        Assert.Equal(15, layers.Distinct().Count());
        Assert.DoesNotContain(-1, layers);
        Assert.Equal(0, LayerIds.layer_Default);
    }
}
