/*
 * Holds the distances and random weights of one site. Create it with new SiteValue(), since
 * default skips the initializers of the weights.
 */
namespace Game;

public struct SiteValue()
{
    public Site site;
    public int distance;
    public bool tryQuickOptionalSiteChangeFirst;
    public int quickChangeDistance;
    public RandomWeight WeightPickByRandom = new();
    public RandomWeight WeightOptionalTransition = new();
    public RandomWeight WeightForcedTransition = new();
}
