namespace Game;

/// <summary>
/// Shakes the first node below: for a time it moves from one random place to the next, each gently, and then comes to rest where it
/// was at first. The node itself may move meanwhile. Nothing uses it yet: cameras shake by signals.
/// </summary>
public sealed class cameraShake : Component
{
    private const float SpeedToRest = 0.5f;
    /// <summary>Degrees to each side.</summary>
    private const float MostPitch = 0.2f, MostRoll = 1;

    public float ShakeTime = 2;
    /// <summary>How far from the middle the places lie.</summary>
    public float ShakeAmount = 3;
    /// <summary>Moves a second.</summary>
    public float ShakeSpeed = 2;
    public float ShakeSpeedRotation = 2;

    private Node shaken = null!;
    private Vector3 restPosition, targetPosition;
    private Quaternion restRotation, targetRotation;
    // How much of the present move and turn is done; from 1 on there is none.
    private float positionProgress = 1, rotationProgress = 1;
    private float elapsed;

    protected override void OnCreate()
    {
        shaken = Node.Child(0);
        targetPosition = restPosition = shaken.LocalPosition;
        targetRotation = restRotation = shaken.LocalRotation;
    }

    public void shakeCamera(Node? reference, float time, float amount, float speed, float rotationSpeed, bool rotate) =>
        shakeCamera(reference, time, amount, speed, rotationSpeed, rotate, source: null);

    public void shakeCamera(Node? reference, float time, float amount, float speed, float rotationSpeed, bool rotate, Node? source)
    {
        (ShakeTime, ShakeAmount, ShakeSpeed, ShakeSpeedRotation) = (time, amount, speed, rotationSpeed);
        shakeCamera(reference, rotate, source);
    }

    /// <summary>Shakes with the settings as they are. The reference and the source have no effect.</summary>
    public void shakeCamera(Node? reference, bool rotate, Node? source)
    {
        elapsed = 0;
        if (rotate) BeginTurn();
        BeginMove();
    }

    /// <summary>Lets the shaken node come to rest, slowly.</summary>
    public void stopShake()
    {
        targetPosition = restPosition;
        targetRotation = restRotation;
        positionProgress = rotationProgress = 0;
        ShakeSpeed = SpeedToRest;
    }

    protected override void OnFrame()
    {
        bool goesOn = ShakeTime > elapsed + Time.Delta;
        if (positionProgress < 1)
        {
            positionProgress += Time.Delta * ShakeSpeed;
            shaken.LocalPosition = MathX.Lerp(shaken.LocalPosition, targetPosition, positionProgress);
            if (positionProgress >= 1 && goesOn) BeginMove();
        }
        if (rotationProgress < 1)
        {
            rotationProgress += Time.Delta * ShakeSpeedRotation;
            shaken.LocalRotation = Quaternion.Lerp(shaken.LocalRotation, targetRotation, MathX.Clamp01(rotationProgress));
            if (rotationProgress >= 1 && goesOn) BeginTurn();
        }
        if (elapsed >= ShakeTime) return;
        elapsed += Time.Delta;
        if (elapsed >= ShakeTime) stopShake();
    }

    private void BeginMove()
    {
        targetPosition = Rng.Shared.InUnitSphere * ShakeAmount;
        positionProgress = 0;
    }

    private void BeginTurn()
    {
        float pitch = Rng.Shared.Range(-MostPitch, MostPitch), roll = Rng.Shared.Range(-MostRoll, MostRoll);
        targetRotation = restRotation * MathX.FromEuler(pitch, 0, roll);
        rotationProgress = 0;
    }
}
