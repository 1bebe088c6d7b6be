/*
 * Covers the end of a run and its continuation. OfferContinue is found by its name, so a rename
 * must reach the delay that calls it.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public void ZeroEnergy(DeathCause cause) => NotYet.Say();
    // Called by name after a delay.
    public void OfferContinue() => NotYet.Say();
    public void EndRunAfterDeath() => NotYet.Say();
    public void AutoResumeRun() => NotYet.Say();
    public void ContinueRun() => NotYet.Say();
    public void EndRun() => NotYet.Say();
    public void Continue() => NotYet.Say();
    public void LoadMissionCompletedMenu() => NotYet.Say();
}
