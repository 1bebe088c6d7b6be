/*
 * Starts and stops the autopilot, and lists collectables within a distance ahead.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public List<LaneObject> GetCollectablesInFront(float distance) => NotYet.Answer<List<LaneObject>>([]);
    public void StartAutopilot() => NotYet.Say();
    public void StopAutopilot() => NotYet.Say();
}
