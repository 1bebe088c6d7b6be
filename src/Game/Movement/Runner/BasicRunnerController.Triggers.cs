/*
 * Takes the starting block's trigger with its site and template, and hands on to NotYet.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    public void HandleTrigger_StartingBlockTrigger(Site site, SiteTemplate template) => NotYet.Say();
}
