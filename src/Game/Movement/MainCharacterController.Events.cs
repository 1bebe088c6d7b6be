/*
 * Gives the character controller its entry points for input, collisions, the end of a run and the
 * choice of a lane. Commands go straight to NotYet.Say, and questions return what NotYet.Answer
 * makes of the value handed to it. None of the bodies reads its arguments or touches the
 * controller's own state, so nothing is passed from one call to the next here.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public SwipeType HandleSwipeInput(float x, float y) => NotYet.Answer<SwipeType>(default);
    public void HandleTapStart() => NotYet.Say();
    public bool HandleHold() => NotYet.Answer(false);
    public void HandleTapEnd() => NotYet.Say();
    public void CheckKeyboardInput() => NotYet.Say();
    public void SideCollision() => NotYet.Say();
    public void HeadOnCollision(LaneObject hit) => NotYet.Say();

    public void ZeroEnergy(DeathCause cause) => NotYet.Say();
    // Called by name after a delay.
    public void OfferContinue() => NotYet.Say();
    public void EndRunAfterDeath() => NotYet.Say();
    public void AutoResumeRun() => NotYet.Say();
    public void ContinueRun() => NotYet.Say();
    public void EndRun() => NotYet.Say();
    public void Continue() => NotYet.Say();
    public void LoadMissionCompletedMenu() => NotYet.Say();
    public bool IsWinConditionReached(DeathCause cause) => NotYet.Answer(false);
    public void WinConditionReached(DeathCause cause) => NotYet.Say();
    public void PlayMissionVictorySequence() => NotYet.Say();

    /// <summary>
    /// Static, so it can be asked without a controller; 0 is handed over whatever the row, lane or
    /// z.
    /// </summary>
    public static float LaneSafeDistanceLeft(int row, int col, float z, bool checkBelow, float triggerMinimum) => NotYet.Answer(0f);
    public SafeLaneChoice GetSafestLane(Node from, Lane currentLane, float distance) => NotYet.Answer<SafeLaneChoice>(default);
    public void MoveToSafeLane(bool skipLeastWorst, bool includeFarLanes) => NotYet.Say();
    public void MoveToSafeContinueSpot(int attemptsLeft) => NotYet.Say();
    /// <summary>
    /// The empty list is built anew for each call, so no two calls hand over the same one.
    /// </summary>
    public List<LaneObject> GetCollectablesInFront(float distance) => NotYet.Answer<List<LaneObject>>([]);
    public void StartAutopilot() => NotYet.Say();
    public void StopAutopilot() => NotYet.Say();
}
