namespace Game;

public sealed partial class LaneObjectMoveTowards
{
    private IEnumerator<Wait> FlyToPositionRoutine(LaneObject flying, Vector3 target, float speed, float arcHeight)
    {
        laneObject = flying;
        flying.EnableColliders(false);
        yield return Wait.NextFrame;
        Vector3 start = movedTransform.Position;
        float duration = Vector3.Distance(start, target) / speed;
        for (float elapsed = 0; movedTransform != null;)
        {
            elapsed += Time.Delta;
            float t = elapsed / duration;
            Vector3 place = t <= 1 ? ParabolicLerp(start, target, arcHeight, t)
                : MathX.MoveTowards(movedTransform.Position, target, speed * Time.Delta);
            movedTransform.Position = place;
            if (elapsed >= MaxMoveSeconds) break;
            // What begins small is full-grown well before it lands.
            if (movedTransform.LocalScale.X < 1) movedTransform.LocalScale = new Vector3(MathF.Min(t + 0.3f, 1));
            if (elapsed >= duration || Vector3.DistanceSquared(place, target) <= ArrivalDistanceSqr)
            {
                if (GoOnToMagnet()) yield break;
                break;
            }
            yield return Wait.NextFrame;
        }
        Finish(target);
    }

    private IEnumerator<Wait> JumpTowardsPositionRoutine(Vector3 target, float speed, float heightFactor)
    {
        yield return Wait.NextFrame;
        FindLaneObject();
        Hop hop = new(heightFactor, Vector3.Distance(movedTransform.Position, target) / speed);
        for (float elapsed = 0; movedTransform != null;)
        {
            float frame = Time.Delta;
            // Past the first quarter of the jump the object is not lowered below its target.
            bool follows = hop.Progress < 0.25f || movedTransform.Position.Y >= target.Y;
            float rise = hop.Rise(frame);
            elapsed += frame;
            if (elapsed >= MaxMoveSeconds) break;
            Vector3 place = MathX.MoveTowards(movedTransform.Position, target, frame * speed) + new Vector3(0, follows ? rise : 0, 0);
            movedTransform.Position = place;
            speed = (speed + 60 * frame) * 1.01f;
            if (Vector3.DistanceSquared(place, target) <= ArrivalDistanceSqr)
            {
                if (GoOnToMagnet()) yield break;
                break;
            }
            yield return Wait.NextFrame;
            if (EndIfSwitchedOff()) yield break;
        }
        Finish(target);
    }

    private IEnumerator<Wait> MoveTowardsTargetRoutine(Node target, float speed)
    {
        yield return Wait.NextFrame;
        FindLaneObject();
        Hop hop = new(1, LaneObject.General.BasicRunnerSettings.JumpDistance / 10);
        for (float elapsed = 0; movedTransform != null && target != null;)
        {
            float frame = Time.Delta;
            Vector3 place = movedTransform.Position + new Vector3(0, hop.Rise(frame), 0);
            elapsed += frame;
            if (elapsed >= MaxMoveSeconds) break;
            place = MathX.MoveTowards(place, target.Position, frame * speed);
            movedTransform.Position = place;
            if (Vector3.DistanceSquared(place, target.Position) <= ArrivalDistanceSqr) break;
            yield return Wait.NextFrame;
            if (EndIfSwitchedOff()) yield break;
        }
        if (target != null) Finish(target.Position);
        else HandleDestroyComponent();
    }

    private void FindLaneObject()
    {
        laneObject = movedTransform.Live()?.Get<LaneObject>();
        if (laneObject != null) laneObject.EnableColliders(false);
    }

    private bool EndIfSwitchedOff()
    {
        if (movedTransform == null || movedTransform.ActiveInTree) return false;
        HandleDestroyComponent();
        return true;
    }

    /// <summary>A jump like the runner's, by which something is lifted on its way.</summary>
    private struct Hop(float heightFactor, float duration)
    {
        private readonly Curve curve = LaneObject.General.BasicRunnerSettings.JumpCurve;
        private readonly float height = 1.5f * heightFactor * LaneObject.General.BasicRunnerSettings.JumpHeight;
        private float last;

        public float Progress { get; private set; }

        /// <summary>How far the object is lifted in this frame.</summary>
        public float Rise(float seconds)
        {
            if (Progress >= 1) return 0;
            float now = height * curve.At(Progress), rise = now - last;
            last = now;
            Progress += seconds / duration;
            return rise;
        }
    }
}
