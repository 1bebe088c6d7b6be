/*
 * Adds a fall to Movement frame by frame down to ground level; CheckHighGround, when it finds
 * higher ground, kills the routine by DropTag and sets layer and state itself.
 */
namespace Game;

// The fall from the end of a rail.
public sealed partial class RailSlidingController
{
    private IEnumerator<Wait> RailDropRoutine()
    {
        if (MovementState == MoveState.Sliding) SetHeight(1);
        MovementState = MoveState.Dropping;
        VerticalSpeed = 0;
        TargetFollower dolly = LevelController.instance!.RunningCameraDolly;
        float ground = LevelController.GetGroundYPos();
        double last = Time.Now;
        yield return Wait.NextFrame;
        while (MyTransform.Position.Y > ground)
        {
            LaneLayer layer = LevelController.GetLayer(MyTransform.Position.Y);
            if (layer < CurrentLayer) dolly.TriggerY(LevelController.GetLayerYPos(layer), immediate: false);
            float passed = (float)(Time.Now - last);
            last = Time.Now;
            VerticalSpeed += passed * Gravity;
            Movement.Y += passed * VerticalSpeed;
            yield return Wait.NextFrame;
        }
        CurrentLayer = LaneLayer.Bottom;
        MovementState = MoveState.Running;
        // The last step may end below the ground, so the way back up replaces the movement instead
        // of adding to it: at −0.3 over a ground of 0 it is 0.3.
        Movement.Y = ground - MyTransform.Position.Y;
        dolly.TriggerY(LevelController.GetLayerYPos(LaneLayer.Bottom), immediate: false);
    }
}
