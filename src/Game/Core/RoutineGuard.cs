namespace Varnel.Base;

public static class RoutineGuard
{
    /// <summary>
    /// Runs the steps; when one of them throws, the others are left out and the call follows. For routines whose end the game waits for.
    /// </summary>
    public static IEnumerator<Wait> OrElse(this IEnumerator<Wait> steps, Action failed)
    {
        using (steps)
        {
            while (true)
            {
                try
                {
                    if (!steps.MoveNext()) yield break;
                }
                catch (Exception e)
                {
                    GameLog.LogException(typeof(RoutineGuard), e);
                    failed();
                    yield break;
                }
                yield return steps.Current;
            }
        }
    }
}
