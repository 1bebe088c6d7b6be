/*
 * Keeps the smallest distance between the runner and a given point over the frames of a lane
 * change, and compares it once with the range in the settings when the change has ended.
 */
namespace Game;

// Points for a change of lane that passes closely by something. Nothing in the game looks for one yet.
public sealed partial class BasicRunnerController
{
    internal RoutineHandle NearMissHandle { get; set; }

    public void StopNearMissTracking()
    {
        GameLog.Write(this, GameLogLevel.DLevel2, $"StopNearMissTracking");
        Routines.Shared.Kill(NearMissHandle);
    }

    private IEnumerator<Wait> NearMissTracker(Vector3 collisionPoint)
    {
        float nearest = float.PositiveInfinity;
        while (LaneChangeInProgress)
        {
            nearest = MathF.Min(nearest, Vector3.Distance(MyTransform.Position, collisionPoint));
            if (LaneChangeCancelRequested) StopNearMissTracking();
            yield return Wait.NextFrame;
        }
        NearMissSettings settings = LaneObject.General.nearMiss;
        // If no frame was measured, nearest is still infinite and fails a finite range; a NaN
        // distance fails the negated test as well.
        if (!(nearest <= settings.maxRange)) yield break;
        GameStateFlags.AddRunStatistic(StatId.NearMiss, 1);
        if (GUIPanels.instance!.GetInstance(PanelId.UiCanvas_GamePlay).Live() is UiCanvas_GamePlay display)
            display.ShowNearMissScore(settings.points);
        // The log shows 1 less than was measured, and at least 0: 1.4 reads 0.4.
        GameLog.Write(this, GameLogLevel.DLevel2, $"NearMissTracker minDistance: {MathF.Max(nearest - 1, 0)} score: {settings.points}");
    }
}
