namespace Game.Tests;

public sealed class LayerIdsTests
{
    [Theory]
    [InlineData(Site.MiniScene_MiniTown, SiteMask.None, true)]
    [InlineData(Site.Highway_SpaceStation, SiteMask.Any, true)]
    [InlineData(Site.MiniScene_MiniTown, SiteMask.MiniTown, true)]
    [InlineData(Site.MiniScene_SweetTown, SiteMask.MiniTown, false)]
    [InlineData(Site.None, SiteMask.MiniTown, false)]
    public void Masks_of_sites(Site site, SiteMask mask, bool passes) => Assert.Equal(passes, LayerIds.IsSiteInMask(site, mask));

    [Fact]
    public void Each_host_reads_its_own_layers()
    {
        using (TestHost bare = new()) Assert.Equal(-1, LayerIds.layer_Ramp);

        MemorySource content = new() { ["builtin/layers"] = """{ "Obstacle": 16, "Ramp": 17 }""" };
        using TestHost host = new(content);
        Assert.Equal((1 << 16) | (1 << 17), LayerIds.LayerMask_Ground);
    }
}
