using System.Diagnostics;

namespace Varnel.Base;

public abstract partial class LoadingBase
{
    private readonly RestartableStopwatch stopwatch = new();

    public static LoadingBase? instance { get; private set; }

    // These have no effect.
    public int AutomationTestCaseMin;
    public int AutomationTestCaseMax;

    protected override void OnCreate() => instance = this;

    /// <summary>Reports how long the step has taken.</summary>
    protected void RecordLoadStep(LoadStep step)
    {
        int millis = (int)stopwatch.ElapsedMilliseconds;
        GameLog.Write(this, step + " " + ByteOrderUtil.IntToText(millis));
        KeldaSdk.Instance.DotEvent("Load", step.ToString(), millis);
        stopwatch.Restart();
    }

    /// <summary>Three fingers, or Ctrl+F1, open the debug window before anything else begins.</summary>
    protected bool OpenStartupDebugWindow()
    {
        if (Engine.Input.Touches.Count < 3) return false;
        DebugWindow window = Node.Add<DebugWindow>();
        window.showGUI = true;
        window.toggleCooldown = 5;
        return true;
    }

    /// <summary>Development is to notice errors; players are not.</summary>
    [Conditional("DEBUG")]
    protected static void ListenForErrors() => Log.Received += HandleLogMessage;

    private static void HandleLogMessage(LogEntry entry)
    {
        if (entry.Kind is LogKind.Info or LogKind.Warning || DebugWindow.instance.Live() is not DebugWindow window) return;
        window.badLogs++;
        if (window.DebugButton_ErrorPause?.Expanded == true) Time.Scale = 0;
    }
}
