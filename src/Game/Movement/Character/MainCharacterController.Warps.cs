/*
 * Moves the character to a safe lane or continue spot.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public void MoveToSafeLane(bool skipLeastWorst, bool includeFarLanes) => NotYet.Say();
    public void MoveToSafeContinueSpot(int attemptsLeft) => NotYet.Say();
}
