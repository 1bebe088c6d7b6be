/*
 * Pairs two routines, the halt and the fall, with handles; neither routine stores its own handle.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    internal RoutineHandle HaltRunningHandle { get; set; }
    internal RoutineHandle DropDownFallHandle { get; set; }

    internal IEnumerator<Wait> HaltRunning() => NotYet.Routine();
    internal IEnumerator<Wait> DropDownFall() => NotYet.Routine();
}
