/*
 * Runs two separate checks: lane objects must have the animator or particle effect that their
 * ObstacleEffectType calls for, and effect prefabs named after an EffectId must have an
 * EffectPlayer on the root.
 */
namespace Game;

/// <summary>What reacts to the runner has what it reacts with.</summary>
public sealed class ReactionsRule : IContentCheck
{
    public string Code => "C048";

    public void Check(ContentCheck check)
    {
        foreach (LaneObject placed in check.All<LaneObject>())
        {
            // The words in the enum member's name decide what is needed, so renaming a member can
            // silently switch its check off. A name with both words is checked for both.
            string kind = placed.ObstacleEffectType.ToString();
            // A missing animator gives null, which counts as lacking the parameter.
            if (kind.Contains("Animation", StringComparison.Ordinal)
                && !(placed.EffectAnimator.Live()?.Parameters.Any(static parameter => parameter.Name == "Moving") ?? false))
                check.Error(this, placed, nameof(placed.EffectAnimator), kind + " needs an animator with the parameter Moving");
            if (kind.Contains("Particle", StringComparison.Ordinal) && placed.ParticleEffect == EffectId.None)
                check.Error(this, placed, nameof(placed.ParticleEffect), kind + " needs a ParticleEffect");
        }
        // Effects are matched by the name of their root node, not of their file. A name that
        // EffectId does not define is passed over, as is WormholeCanvas.
        foreach (string path in check.Paths)
            if (path.StartsWith("Prefabs/Effects/", StringComparison.Ordinal) && path.EndsWith(".prefab", StringComparison.Ordinal)
                && check.Find<Node>(path).Live() is { } effect
                && effect.Name != nameof(EffectId.WormholeCanvas) && Enum.IsDefined(typeof(EffectId), effect.Name)
                && effect.Get<EffectPlayer>() == null)
                check.Error(this, effect, "", "an effect that is played by its number has its EffectPlayer on the root");
    }
}
