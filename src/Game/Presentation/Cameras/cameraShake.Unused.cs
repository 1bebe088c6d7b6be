// Nothing in the game calls these yet.
namespace Game;

public sealed partial class cameraShake
{
    public void shakeCamera(Node? reference, float time, float amount, float speed, float rotationSpeed, bool rotate) =>
        shakeCamera(reference, time, amount, speed, rotationSpeed, rotate, source: null);
}
