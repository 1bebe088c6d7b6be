/*
 * Holds the effect pools and their parent node, with calls to fill a pool and to play an effect
 * from it or without it.
 */
namespace Game;

public sealed partial class LevelController
{
    /// <summary>By effect number.</summary>
    public ObjectPool?[] EffectPools { get; set; } = [];
    /// <summary>Parent of the pooled effects.</summary>
    public Node goEffects { get; set; } = null!;

    /// <summary>
    /// The step reports Done the first time it runs, so a queue doesn't wait on it; the arguments
    /// are not read.
    /// </summary>
    public JobStep CreateEffectPool(EffectId effect, int poolSize, Node parent, short createInAdvance) =>
        NotYet.Answer<JobStep>(new DelegateJob(_ => JobStatus.Done));
    public EffectPlayer? PlayEffect(EffectId effect, Vector3 position, Node? followTarget, LaneObject? laneObject,
        float minimumDuration, bool keepOffset) =>
        NotYet.Answer<EffectPlayer?>(null);
    public EffectPlayer? PlayEffectUnpooled(EffectId effect, Vector3 position, Node? followTarget, LaneObject? laneObject,
        float minimumDuration) =>
        NotYet.Answer<EffectPlayer?>(null);
}
