namespace Varnel.Skills;

/// <summary>Skill data with the place and the direction in which later skills act.</summary>
public interface IActivationPositionData
{
    Vector3 GetActivationPosition();
    Vector3 GetActivationForward();
    void SetActivationPosition(Vector3 position);
    void SetActivationForward(Vector3 forward);
}
