/*
 * Draws the entry that shows live figures of the run, the camera and the clock. customGUI_Stats
 * keeps the on/off state in button.customData and passes a running height to WriteStatistics,
 * which adds to it for each line. That height goes to advanceLayout, so the entry grows with the
 * lines written.
 */
namespace Game;

public sealed partial class DebugWindow
{
    /// <summary>
    /// Only a marker: customData is tested for null and the object itself is never read.
    /// </summary>
    private static readonly object StatisticsShown = new();

    private void customGUI_Stats(DebugButton button)
    {
        LevelController? level = LevelController.instance.Live();
        // A press counts only with a live level, but a readout already on stays on without one and
        // leaves out the level's lines.
        if (Button(0, 60, "Stats") && level != null) button.customData = button.customData is null ? StatisticsShown : null;
        if (Button(65, 110, "Debug level")) level.Live()?.DebugMe();
        float y = rowHeight;
        if (button.customData is not null) WriteStatistics(level, ref y);
        advanceLayout(80, y);
    }

    private void WriteStatistics(LevelController? level, ref float y)
    {
        // A local function cannot capture a ref parameter, so Write advances this copy, which is
        // stored back into y at the end.
        float width = 400, next = y;
        Write($"block {LevelController.GetCurrentBlockString() ?? "null"}");
        if (LayerIds.PlayerTransform.Live() is { } player) Write($"Player pos {player.Position:0.##}");
        if (MainBase.ActiveCamera.Live() is { } camera)
        {
            Vector3 forward = camera.Node.Forward;
            Write($"Camera{camera.Node.Position:0.##} ({forward.X:0.##}, {forward.Y:0.##}, {forward.Z:0.##})");
        }
        if (level != null)
        {
            Write($"CurrentGroundY {level.CurrentGroundY}");
            Write($"blockSpawnCounter {level.checkPlayerPosDistanceCounter}");
            Write($"siteDistanceTimer {level.siteDistanceTimer}");
            Write($"siteDistanceTimerH {level.siteDistanceTimerOnHold}");
            Write($"blockGenerationHold {level.BlockGenerationOnHoldUntil}");
            Write($"reasonOfDeath {TextUtil.QuoteOrNull(level.reasonOfDeath)}");
            // Speed and state are read only once the level has its character controller and has
            // finished initializing.
            if (level.MainCharacterController != null && level.InitializeDone)
            {
                Write($"moveSpeed {level.MainCharacterController.GetMovementSpeed()}");
                Write($"moveState {level.MainCharacterController.ActiveController.MovementState}");
            }
            Write($"ActiveBlocks count {level.ActiveBlocks.Count}");
        }
        Write($"Time.deltaTime {ByteOrderUtil.FloatToFixed(Time.Delta, 4)}");
        Write($"Time.unscaledDeltaTime {ByteOrderUtil.FloatToFixed(Time.UnscaledDelta, 4)}");
        Write($"Time.time {ByteOrderUtil.FloatToFixed((float)Time.Now, 3)}");
        Write($"Time.realtimeSinceStartup {ByteOrderUtil.FloatToFixed((float)Time.RealNow, 3)}");
        for (StatId id = StatId.None + 1; id < StatId.MAX; id++) Write($"{id} {GameStateFlags.GetRunStatistic(id)}");
        y = next;

        // Taking a FormattableString lets the numbers be formatted invariantly, with a decimal
        // point in any locale. The first line is 400 wide, later ones 300.
        void Write(FormattableString text)
        {
            Gui.Label(new Rect(pos.X + 20, pos.Y + next, width, 20), FormattableString.Invariant(text));
            next += 20;
            width = 300;
        }
    }
}
