/*
 * Passes zooming and dragging on to the live model preview; a drag becomes the way between two
 * ground points.
 */
namespace Game;

public sealed partial class InputActions
{
    public override void ApplyZoom(float amount)
    {
        if (State == GameState.ModelPreview) ModelPreviewSceneController.Instance.Live()?.Zoom(amount);
    }

    private static partial void MovePreview(SwipeTouchRecord record)
    {
        // Without a ground point for both positions there is no way to measure, so nothing moves.
        if (MainBase.ActiveCamera.Live() is not Camera camera || ModelPreviewSceneController.Instance.Live() is not { } preview
            || GroundAt(camera, record.currentPos) is not { } now || GroundAt(camera, record.lastPos) is not { } before) return;
        Vector3 way = now - before;
        preview.MoveCamera(way.X, way.Y, way.Z);
    }
}
