/*
 * Checks whether a run is won and plays the victory; both condition methods take the death cause.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public bool IsWinConditionReached(DeathCause cause) => NotYet.Answer(false);
    public void WinConditionReached(DeathCause cause) => NotYet.Say();
    public void PlayMissionVictorySequence() => NotYet.Say();
    internal IEnumerator<Wait> MissionVictorySequence() => NotYet.Routine();
}
