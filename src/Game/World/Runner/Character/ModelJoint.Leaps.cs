namespace Game;

// What the joint notices by itself.
public sealed partial class ModelJoint
{
    /// <summary>Nobody changes lane, rises or turns faster: units and degrees a second.</summary>
    private const float FastestAside = 24, FastestUp = 31, FastestTurn = 600;
    private const float LeapSeconds = 0.1f, TurnSeconds = 0.15f;
    /// <summary>Counts while the time stands still: also then something may put the character elsewhere.</summary>
    private const float ShortestFrame = 0.001f;

    // Of the last frame: where the body was and how far it had come, how the model stood and how far it had turned, and how it was shown.
    private Vector3 place, step;
    private Quaternion stood, shown;
    private float degrees;
    private bool isTurned;
    private Node? known;

    /// <summary>A model that was not shown before stands where it is.</summary>
    private void Meet(Node model)
    {
        if (known == model) return;
        known = model;
        place = Node.Position;
        stood = shown = model.Rotation;
        step = Vector3.Zero;
        degrees = 0;
    }

    private void NoticeStep()
    {
        Vector3 now = Node.Position, before = step;
        step = now - place;
        place = now;
        float aside = Leap(step.X, before.X, FastestAside), up = Leap(MathF.Max(step.Y, 0), before.Y, FastestUp);
        // Behind a gate the character is in another place.
        if ((aside == 0 && up == 0) || MathF.Abs(step.Z) > Far) return;
        Lag(new Vector3(-aside, -up, 0), up < Far ? LeapSeconds : FarSeconds);
        place = now;
    }

    private void NoticeTurn(Node model)
    {
        Quaternion now = model.Rotation;
        float before = degrees;
        degrees = MathX.Angle(stood, now);
        stood = now;
        if (!isTurned)
        {
            if (Leap(degrees, before, FastestTurn) == 0) return;
            turning.Begin(TurnSeconds);
        }
        isTurned = false;
        turn = Quaternion.Normalize(Quaternion.Inverse(Node.Rotation) * shown * Quaternion.Inverse(model.LocalRotation));
    }

    /// <summary>Whoever has become that fast in more than a frame moves, and does not leap.</summary>
    private static float Leap(float now, float before, float fastest)
    {
        float most = fastest * MathF.Max(Time.Delta, ShortestFrame);
        return MathF.Abs(now) > most && MathF.Abs(now - before) > most ? now : 0;
    }
}
