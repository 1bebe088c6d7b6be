// Nothing in the game calls these yet.
namespace Game;

public sealed partial class DebugWindow
{
    /// <summary>Halts the game again and again.</summary>
    public static IEnumerator<Wait> lagSpikes(float interval, float amount, float variance, bool randomizeTimeScale,
        bool randomizeFrameRate)
    {
        while (true)
        {
            yield return Wait.Seconds(interval + variance * Rng.Shared.Value);
            Lag(amount + variance * Rng.Shared.Value);
            if (randomizeTimeScale) Time.Scale = Rng.Shared.Range(1f, 10f);
            if (randomizeFrameRate) Time.TargetFps = Rng.Shared.Range(1, 100);
        }
    }

    /// <summary>Lets the game go on for so many frames.</summary>
    public static IEnumerator<Wait> stepFrames(int count)
    {
        Time.Scale = 1;
        for (int i = 0; i < count; i++) yield return Wait.NextFrame;
        Time.Scale = 0;
    }

    // For entries that somebody adds.
    public void onClick_unlockAll(DebugButton button)
    {
        if (DataHandler.instance.Live() is not { } data) return;
        data.TryUnlockAll();
        button.text = "Unlocked!";
    }

    public void updateText_UnlockAll(DebugButton button) => button.text = "Unlock All";
}
