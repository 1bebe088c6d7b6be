/*
 * Sets and raises the running speed and answers what it is, with separate questions for the
 * current and the default mode, each with a base speed.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public void SetSpeed(int step) => NotYet.Say();
    public void IncreaseSpeed(bool checkMinSpeed) => NotYet.Say();
    public bool CheckMinSpeedReached() => NotYet.Answer(false);
    public float GetMovementSpeed() => NotYet.Answer(0f);
    public float GetBaseMovementSpeed() => NotYet.Answer(0f);
    public float GetDefaultModeMovementSpeed() => NotYet.Answer(0f);
    public float GetDefaultModeBaseMovementSpeed() => NotYet.Answer(0f);
}
