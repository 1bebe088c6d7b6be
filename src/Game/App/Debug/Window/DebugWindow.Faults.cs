/*
 * Draws entries whose presses slow, pause or break something on purpose: loading, the network, the
 * job queue and the log. Their choices live in the DebugButton itself, in customInt, Expanded and
 * Input, with a meaning of its own in each entry. Slow disk also writes its choices to the save,
 * and populateInGame reads the delay back from there. Drawing closes with advanceLayout, which
 * makes room for the next entry.
 */
namespace Game;

// Entries that simulate bad conditions.
public sealed partial class DebugWindow
{
    private const int SlowestDisk = 2000;

    private void customGUI_SlowDisk(DebugButton button)
    {
        Label(0, 130, "Slow disk simulation");
        if (Button(135, 80, button.customInt < 1 ? "off" : "0-" + ByteOrderUtil.IntToText(button.customInt) + "ms"))
        {
            int longest = button.customInt;
            // Steps grow with the value: 100 at a time up to 500, then 800, 1100, 1500 and 2000.
            // The next would be 2600, which is above the limit and turns the delay off.
            longest += longest < 500 ? 100 : 100 * (longest / 500) + 200;
            if (longest > SlowestDisk) longest = 0;
            button.customInt = longest;
            // The queue counts in seconds, so 800 becomes 0.8. Without a queue the choice is only
            // saved.
            if (ResLoadBase.asyncLoadQueue is { } queue) queue.randomSlowLoad = longest / 1000f;
            save.SetInt(DebugPrefKey.SlowDiskSimulation_Int, longest);
        }
        if (Button(220, 60, button.Expanded ? "paused" : "active"))
        {
            button.Expanded = !button.Expanded;
            if (ResLoadBase.asyncLoadQueue is { } queue) queue.disableUpdate = button.Expanded;
            save.SetBool(DebugPrefKey.AsyncLoadPaused_Bool, button.Expanded);
        }
        advanceLayout(285, rowHeight);
    }

    private void customGUI_Network(DebugButton button)
    {
        const float list = 30, width = 120;
        const int usualPing = 25_000, fastPing = 3000;
        if (Settings.Features == null) return;
        if (Button(0, width, "Network")) button.Expanded = !button.Expanded;
        float y = 0;
        if (button.Expanded && Settings.Networking)
        {
            NetworkClient? client = NetworkClient.instance.Live();
            y = rowHeight + 5;
            if (Button(list, width, "Disconnect", y)) PacketHandler.instance.Live()?.disconnect();
            y += rowHeight;
            if (client != null) client.onHold = Gui.Toggle(At(list, width, y), client.onHold, "OnHold");
            y += rowHeight;
            // The lowest bit of customInt says whether fast ping is chosen. It is read before the
            // press flips it, so below a fast ping changes to the usual one.
            bool fast = (button.customInt & 1) != 0;
            if (Button(list, width, fast ? "fast ping" : "normal ping", y) && client != null)
            {
                button.customInt ^= 1;
                client.timeUntilPing = fast ? usualPing : fastPing;
            }
            y += rowHeight;
            // Sets the time since the last attempt to the whole interval, 3 seconds for 3000
            // milliseconds, as if the wait were over.
            if (Button(list, width, "Ping", y) && client.Live()?.getThreadedCon() is { } connection)
                connection.timeSinceLastPingAttempt = client!.timeUntilPing / 1000f;
            y += rowHeight;
            if (client != null) DrawNetworkDelay(button, client, y);
        }
        // y is the top of the last row: 0 when folded, which gives a height of 30, and 155 when
        // open, which gives 185. Rows that need a client keep their place without one.
        advanceLayout(200, y + rowHeight);
    }

    private void DrawNetworkDelay(DebugButton button, NetworkClient client, float y)
    {
        button.Input ??= ByteOrderUtil.IntToText(client.simulateDelayMillis);
        Gui.Label(At(30, 80, y), "delayMillis");
        string typed = Gui.TextField(At(115, 80, y), button.Input);
        // Only a changed text sets the delay. The text is kept as typed, even when it is no number
        // and the delay becomes 0, so the field can be emptied while typing.
        if (typed == button.Input) return;
        button.Input = typed;
        client.simulateDelayMillis = TryReadInt(typed, out int millis) ? millis : 0;
    }

    private void customGUI_ErrorPause(DebugButton button)
    {
        if (Button(0, 140, "Error pause " + OnOff(button.Expanded))) button.Expanded = !button.Expanded;
        advanceLayout(145, rowHeight);
    }

    private void customGUI_JobQueueControl(DebugButton button)
    {
        JobQueueMode mode = (JobQueueMode)button.customInt;
        Label(0, 80, "JobQueue");
        if (Button(85, 100, mode == JobQueueMode.Pause ? "paused" : "active"))
            mode = mode == JobQueueMode.Active ? JobQueueMode.Pause : JobQueueMode.Active;
        // Goes from any mode below Slow to Slow, then OnOff, then Active. This depends on the
        // order of the enum's values.
        if (Button(190, 100, mode < JobQueueMode.Slow ? "normal" : mode.ToString()))
            mode = mode < JobQueueMode.Slow ? JobQueueMode.Slow : mode == JobQueueMode.Slow ? JobQueueMode.OnOff : JobQueueMode.Active;
        button.customInt = (int)mode;
        advanceLayout(295, rowHeight);
    }

    private void customGUI_DebugError(DebugButton button)
    {
        // Expanded marks that the limit has been set, so it is done only at the first drawing.
        if (!button.Expanded)
        {
            button.Expanded = true;
            GameLog.ExceptionsToLog = 10;
        }
        bool both = Button(0, 100, "Debug error");
        // The button comes before "both", because otherwise || would skip drawing it in the pass
        // in which the first button is pressed.
        if (Button(105, 100, "main thread") || both) logMainThreadError();
        if (Button(210, 100, "threaded") || both) startThreadedError();
        advanceLayout(310, rowHeight);
    }

    private static void logMainThreadError() => Log.Error("DebugError2");
    private static void startThreadedError() => Work.Thread("DebugError", threadedErrorBody);

    private static void threadedErrorBody()
    {
        Log.Error("DebugError4");
        // Only the main thread may do this: this one ends here.
        Time.Scale = 0;
    }
}
