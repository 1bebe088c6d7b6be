namespace Game;

public sealed partial class AudioSystem
{
    /// <summary>Seconds for which an effect does not sound again.</summary>
    private const float RepeatCooldown = 0.1f;
    /// <summary>A frame more or less does not count: of coins in a row each one is heard.</summary>
    private const float CooldownTolerance = 0.02f;
    /// <summary>Seconds without a coin after which the next one begins anew.</summary>
    private const float CoinPause = 0.5f;

    /// <summary>The notes of the music from the coin's C to the next one.</summary>
    private static readonly float[] CoinNotes = [1, 1.122f, 1.26f, 1.498f, 1.682f, 2];
    /// <summary>How far a long row goes down from the top before it climbs again.</summary>
    private const int CoinDip = 3;

    private int nextEffectSource;
    private bool effectsEnabled = true;
    private float effectRepeatCooldown;
    private SoundEffectId lastEffect;
    private int coinsInRow;
    private double lastCoinTime = double.NegativeInfinity;

    /// <summary>Plays an effect; with <paramref name="force"/> even right after itself.</summary>
    public void playEffectClip(SoundEffectId effect, bool force)
    {
        if (TakeSource(effect, force).Live() is not AudioSource source) return;
        source.Pitch = (adjustPitchByTimeScale ? SpeedOfSound : 1) * (effect == SoundEffectId.ShouJiJinBi ? NextCoinNote() : 1);
        source.PlayOnce(Clip(effect));
    }

    /// <summary>Coins in a row climb, and then go down and up below the highest note.</summary>
    private float NextCoinNote()
    {
        coinsInRow = Time.Now - lastCoinTime < CoinPause ? coinsInRow + 1 : 0;
        lastCoinTime = Time.Now;
        int top = CoinNotes.Length - 1;
        return CoinNotes[coinsInRow <= top ? coinsInRow : top - CoinDip + Math.Abs((coinsInRow - top) % (2 * CoinDip) - CoinDip)];
    }

    public void enabledSounds(bool on)
    {
        effectsEnabled = on;
        foreach (AudioSource source in effectSources) source.Enabled = on;
    }

    private static AudioClip? Clip(SoundEffectId effect) => ResLoad.instance.Live()?.getAudioEffectClip(effect);

    /// <summary>The next source, for they take turns. None when the effect is not to sound.</summary>
    private AudioSource? TakeSource(SoundEffectId effect, bool force)
    {
        if (effectRepeatCooldown > CooldownTolerance && effect == lastEffect && !force) return null;
        effectRepeatCooldown = RepeatCooldown;
        if (!effectsEnabled || effectSources.Length == 0) return null;
        AudioSource source = effectSources[nextEffectSource];
        nextEffectSource = (nextEffectSource + 1) % effectSources.Length;
        lastEffect = effect;
        return source;
    }
}
