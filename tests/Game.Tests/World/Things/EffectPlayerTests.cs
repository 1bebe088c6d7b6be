/*
 * Checks how an effect follows its target, when it ends and what becomes of it then. Make builds a
 * small particle effect, Play starts it, and the host lets time pass. An effect without a pool
 * item is removed at its end, while one that has an item is switched off and given back.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class EffectPlayerTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly Node target = new("Target") { Position = new Vector3(1, 2, 3), LocalScale = new Vector3(2, 2, 2) };

    public void Dispose() => host.Dispose();

    [Fact]
    public void An_effect_follows_until_its_longest_system_has_ended_and_goes_with_its_last_particle()
    {
        EffectPlayer effect = Make(seconds: 0.5f);
        effect.PositionOffset = Vector3.UnitY;
        effect.Play(target, null, 0);
        Assert.True(effect.ParticleSystems[0].IsPlaying);
        host.Frame();
        // The offset is added unscaled: 2 + 1 = 3 in height, although the target is scaled by 2.
        // The scale itself is taken over.
        Assert.Equal((new Vector3(1, 3, 3), target.LocalScale), (effect.Node.Position, effect.Node.LocalScale));
        host.Run(0.6f);
        // New particles stop after 0.5 s and the last live 0.3 s longer, so it still plays and
        // follows at 0.6 s and is gone at 0.9 s.
        Assert.True(effect.ParticleSystems[0].IsPlaying);
        target.Position = Vector3.Zero;
        host.Run(0.1f);
        Assert.Equal(Vector3.UnitY, effect.Node.Position);
        host.Run(0.2f);
        Assert.True(effect == null);
    }

    [Fact]
    public void A_lost_target_ends_an_effect_that_has_no_end()
    {
        EffectPlayer effect = Make(seconds: 0.1f);
        (effect.Indefinite, effect.followOnlyZ) = (true, true);
        effect.Play(target, null, 0);
        host.Run(1);
        // Only the target's Z is taken; X and Y stay at 0. It is still there after ten times its
        // duration.
        Assert.Equal(new Vector3(0, 0, 3), effect.Node.Position);
        target.RemoveNow();
        host.Run(0.4f);
        Assert.True(effect == null);
    }

    [Fact]
    public void A_pooled_effect_goes_back_once_and_remembers_the_longest_wish()
    {
        ObjectPool pool = new(Make(seconds: 0.1f).Node, "effects", 1);
        pool.AddItemToPool(deactivate: true);
        EffectPlayer first = Play(5);
        first.Stop();
        Assert.Equal((1, false), (pool.FreeItemCount, first.Node.Active));
        // It asks for 0 s, but the 5 s of the first call still hold: the effect is out after 4 s
        // and back after 5.1 s.
        EffectPlayer second = Play(0);
        Assert.Same(first, second);
        host.Run(4);
        Assert.Equal(0, pool.FreeItemCount);
        host.Run(1.1f);
        // It has already gone back by itself, so this Stop must not put it into the pool a second
        // time.
        second.Stop();
        Assert.Equal(1, pool.FreeItemCount);

        EffectPlayer Play(float seconds)
        {
            PoolItemHandle handle = pool.Take(activate: true);
            EffectPlayer effect = handle.GetItem()!.Node.Get<EffectPlayer>()!;
            effect.MyPoolItem = handle;
            effect.Play(null, null, seconds);
            return effect;
        }
    }

    /// <summary>
    /// Here seconds is how long particles are given out. Each lives 0.3 s, so the whole effect
    /// lasts about that much longer.
    /// </summary>
    private static EffectPlayer Make(float seconds)
    {
        Node template = new("Effect");
        ParticleSystem particles = template.Add<ParticleSystem>();
        (particles.Duration, particles.Rate, particles.Life) = (seconds, 10, new Vector2(0.3f));
        template.Add<EffectPlayer>().ParticleSystems = [particles];
        return template.Copy().Get<EffectPlayer>()!;
    }
}
