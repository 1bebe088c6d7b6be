/*
 * Compares the loudness of the clips for effects and loops with a wanted value and warns where
 * they differ. The file name without its ending decides which value applies: names in InBackground
 * should be quieter than the rest.
 */
namespace Game;

/// <summary>Effects as loud as each other, so that none startles and none is lost.</summary>
public sealed class LoudnessRule : IContentCheck
{
    /// <summary>
    /// With the tolerance, usual sounds may lie from -20 to -16 and those in the background from
    /// -24 to -20, limits included.
    /// </summary>
    private const float Usual = -18, Quiet = -22, Tolerance = 2, FullScale = 0.999f;

    /// <summary>Sounds that are heard all the time, or behind something else.</summary>
    private static readonly HashSet<string> InBackground =
    [
        nameof(SoundEffectId.ShouJiJinBi), nameof(SoundEffectId.Click), nameof(SoundEffectId.Enter), nameof(SoundEffectId.Air),
        nameof(SoundEffectId.ChuangRu), nameof(SoundEffectId.ChuangChu),
        nameof(LoopingSound.Wind), nameof(LoopingSound.Spin), nameof(LoopingSound.JumpJ),
    ];

    public string Code => "C088";

    public void Check(ContentCheck check)
    {
        foreach (string path in check.Paths)
        {
            if (!path.StartsWith("Audio/Effect/", StringComparison.Ordinal)
                && !path.StartsWith("Audio/Loop/", StringComparison.Ordinal)) continue;
            if (check.Find<AudioClip>(path).Live() is not AudioClip clip) continue;
            float wanted = InBackground.Contains(Path.GetFileNameWithoutExtension(path)) ? Quiet : Usual, loudness = clip.Loudness;
            // The condition is negated on purpose: NaN fails every comparison, so a clip without a
            // measurable loudness is warned about, too.
            if (!(MathF.Abs(loudness - wanted) <= Tolerance))
                check.Warn(this, clip, "", string.Create(CultureInfo.InvariantCulture,
                    $"its loudness is {loudness:0.0} decibels in place of {wanted}"));
            if (clip.Peak >= FullScale) check.Warn(this, clip, "", "samples at full scale are cut off");
        }
    }
}
