namespace Game;

public sealed partial class LaneObject
{
    /// <summary>The runner has met the object: head on, or only with his side.</summary>
    public void ProcessHit(MovementController controller, Hit hit)
    {
        if (EffectTriggeredByCol) TriggerEffect(ObstacleEffectType, fastForward: false);
        // The runner touches a side that looks away from him.
        if (hit.Normal.Z > 0) return;
        if (!IsFullHit(controller, hit, out bool misses))
        {
            if (misses) return;
            controller.SideCollision(this);
            GameLog.Write(this, GameLogLevel.DLevel2, $"Partial Hit {hit.Collider!.Node.Path}");
            return;
        }
        Node runner = controller.MyTransform;
        if (controller.IsOnRamp)
        {
            if (runner.Position.Z - controller.rampEnterPosZ <= 10)
            {
                GameLog.Write(this, GameLogLevel.DLevel2, $"Block full hit while on ramp {hit.Collider!.Node.Path}");
                return;
            }
            controller.ExitRamp();
        }
        if (MyCollider != null && !MyCollider.IsRunning) return;
        controller.HeadOnCollision(this);
        GameLog.Write(this, GameLogLevel.DLevel2, $"Full Hit {ObjectType} {hit.Collider!.Node.Path}");
        LevelController level = LevelController.instance!;
        if (!level.energyController.HasEnergyLeft(EnergyType.Power))
        {
            // The runner falls back from the object.
            runner.SetPositionZ(hit.Point.Z - controller.StandCollider.Radius);
            SlowMotionController.MoveTransformOverTime(runner, runner.Position - new Vector3(0, 0, 1.5f), 0.25f);
        }
        else if (!TakeFullHit()) level.MainCharacterController.MoveToSafeLane(skipLeastWorst: false, includeFarLanes: false);
    }

    private bool IsFullHit(MovementController controller, in Hit hit, out bool misses)
    {
        Vector3 center = controller.GetCenterInWorld(hit.Distance), runner = controller.MyTransform.Position;
        // Where two things overlap from the start there is no point.
        float x = center.X - (MathX.Approximately(hit.Point.X, 0) ? runner.X : hit.Point.X);
        float y = center.Y - (MathX.Approximately(hit.Point.Y, 0) ? runner.Y : hit.Point.Y);
        float aside = Deviation(x, controller.CharacterWidth), above = Deviation(y, controller.CharacterHeight);
        float threshold = General.FullHitThreshold;
        bool fullAside = aside < threshold, fullAbove = above < threshold;
        misses = y > 0 && !fullAbove;
        if (misses)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"yDif {y:0.000}, player above obstacle, no hit");
            return false;
        }
        if (!fullAbove && y < 0 && above >= 0.999f)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"yDif {y:0.000}, player completely below obstacle, register as side hit");
            fullAside = false;
        }
        GameLog.Write(this, GameLogLevel.DLevel2, $"xDif {x:0.000} yDif {y:0.000} hDeviation {aside:0.000} vDeviation {above:0.000} " +
            $"hFullHit {fullAside} vFullHit {fullAbove} Threshold {threshold:0.000}");
        return fullAside && (fullAbove || y < 0 && aside == 0);
    }

    private static float Deviation(float distance, float size)
    {
        float deviation = MathF.Abs(distance) / size;
        return deviation < 0.0001f ? 0 : deviation;
    }

    /// <summary>Does to the object what a full hit does. False when it stays where it is and the runner has to go.</summary>
    private bool TakeFullHit()
    {
        if (MyBlock != null && MyBlock.MyStatus != BlockStatus.Active) return false;
        if (!CanBeDestroyed && destroyType is LaneObjectDestroyType.Default or LaneObjectDestroyType.FlyOff)
            destroyType = LaneObjectDestroyType.Indestructible;
        else if (destroyType != LaneObjectDestroyType.Indestructible && General.IsFlagEnabled(GeneralConfigFlags.EnableDestructionRange))
            SpawnCoinsFromThisObject();
        switch (destroyType)
        {
            case LaneObjectDestroyType.Disappear:
                PlayDestroyEffect();
                Node.Active = false;
                return true;
            case LaneObjectDestroyType.Default or LaneObjectDestroyType.FlyOff:
                PlayDestroyEffect();
                FlyOff(playEffect: false, ignored: true);
                return true;
            case LaneObjectDestroyType.Fall:
                return true;
            default:
                return false;
        }
    }
}
