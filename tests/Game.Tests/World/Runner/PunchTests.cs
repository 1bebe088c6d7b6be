/*
 * Checks what becomes of obstacles and of the runner when they meet: which ones a punch sends
 * flying, what is heard, how super powers carry him through, and how far a shock wave clears his
 * lane. Each test has its own track and sets the power energy or the skill it needs before the
 * meeting. Whether a thing was knocked away is read from the result of PerformPunch or from its
 * flyOffRoutineHandle.
 */
namespace Game.Tests;

public sealed class PunchTests : IDisposable
{
    private readonly Track track = new();

    public void Dispose() => track.Dispose();

    [Theory]
    [InlineData(LaneObjectDestroyType.FlyOff, LaneObjectType.Obstacle_H2, 1, true)]
    [InlineData(LaneObjectDestroyType.FlyOff, LaneObjectType.Obstacle_H2, -1, false)]
    [InlineData(LaneObjectDestroyType.Disappear, LaneObjectType.Obstacle_H2, 1, false)]
    [InlineData(LaneObjectDestroyType.Default, LaneObjectType.Obstacle_Trigger, 1, false)]
    public void Only_what_gives_way_is_punched_and_only_with_power(LaneObjectDestroyType gives, LaneObjectType type, int power, bool punched)
    {
        LaneObject target = track.Put(Lane.Middle, 5);
        (target.destroyType, target.ObjectType) = (gives, type);
        EnergyController energies = LevelController.instance!.energyController;
        energies.paused = false;
        energies.SetEnergyValue(EnergyType.Power, power);
        Assert.Equal(punched, track.Runner.PerformPunch(target));
        SuperPowersSkill.SuperPowersActive = true;
        // Super powers make up only for the missing power: the row with -1 now succeeds, while the
        // things that do not give way still refuse.
        Assert.Equal(power < 0 || punched, track.Runner.PerformPunch(target));
    }

    [Theory]
    [InlineData(LaneObjectDestroyType.FlyOff)]
    [InlineData(LaneObjectDestroyType.Disappear)]
    [InlineData(null)]
    public void A_hit_is_heard_whether_the_thing_gives_way_or_not_and_so_is_a_fall(LaneObjectDestroyType? gives)
    {
        List<AudioSource> effects = [];
        AudioSystem.instance!.effectSourcesParent.GetAllBelow(effects);
        LevelController.instance!.energyController.SetEnergyValue(EnergyType.Power, 2);
        LaneObject target = track.Put(Lane.Middle, 50);
        track.Run(1);
        // All is silent after a second of running, so a source that plays later was started by the
        // hit or the fall.
        Assert.DoesNotContain(effects, static source => source.IsPlaying);
        // Null stands for the fall, where no obstacle is hit at all.
        if (gives is { } way)
        {
            target.destroyType = way;
            track.Character.HeadOnCollision(target);
        }
        else track.Runner.DropDownDeath();
        // Exactly one source may play, so a hit that is heard twice fails as well.
        Assert.Single(effects, static source => source.IsPlaying);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Super_powers_take_him_through_what_would_end_him(bool has)
    {
        if (has) Collectable.StartSkill_SuperPowers(null);
        EnergyController energies = LevelController.instance!.energyController;
        energies.paused = false;
        energies.SetEnergyValue(EnergyType.Power, 0);
        // They stand at 20, 40 and 60 and are one, two and three layers high, so the last cannot
        // simply be jumped over.
        for (int i = 1; i <= 3; i++) track.Put(Lane.Middle, 20 * i, layers: i).destroyType = LaneObjectDestroyType.FlyOff;
        track.Run(6);
        Assert.Equal(has ? PlayerState.Alive : PlayerState.Dead, track.Character.State);
        // Beyond 65 he has passed all three, and his power is still 0, so it was not power that
        // took him through.
        if (has) Assert.Equal((0, true), (energies.GetRuntimeEnergy(EnergyType.Power).curValueInt, track.Position.Z > 65));
    }

    [Fact]
    public void The_shock_wave_clears_the_lane_as_far_as_it_reaches()
    {
        LevelController level = LevelController.instance!;
        level.EffectPools = new ObjectPool?[(int)EffectId.MAX];
        level.CreateEffectPool(EffectId.Effect_ObstacleDestroy_Shockwave, 1, level.Node, 1);
        // The pool is filled by jobs in the queue, so they have to be worked off before the punch
        // needs the effect.
        track.Hands.Until(() =>
        {
            level.MyJobQueue.Run(1);
            return level.MyJobQueue.IsEmpty;
        });
        DataHandler.instance!.SelectedCharacter = track.Character.currentCharacter = CharacterType.Glimber;
        // He stands still, so the distances measured from z hold for the whole test.
        track.Runner.ControlState = ControlFlags.NoControl;
        float z = track.Position.Z;
        // In his lane stand things 3, 10, 18 and 60 ahead, and one 3 ahead in the next lane. The
        // one at 10 is indestructible and must not keep the wave from the one at 18.
        LaneObject near = track.Put(Lane.Middle, z + 3), far = track.Put(Lane.Middle, z + 18), beside = track.Put(Lane.Left, z + 3),
            beyond = track.Put(Lane.Middle, z + 60), firm = track.Put(Lane.Middle, z + 10);
        firm.destroyType = LaneObjectDestroyType.Indestructible;

        Assert.True(track.Runner.PerformPunch(near));
        track.Frame();
        // After one frame only the near one flies. The far one still stands, but its collider is
        // already off, so he could not run into it before the wave arrives.
        Assert.Equal((true, false, false), (near.flyOffRoutineHandle.IsRunning, far.flyOffRoutineHandle.IsRunning, far.MyCollider!.IsRunning));
        track.Hands.Until(() => far.flyOffRoutineHandle.IsRunning, 3);
        track.Run(1);
        Assert.All([beside, beyond, firm], static obstacle => Assert.True(!obstacle.flyOffRoutineHandle.IsRunning && obstacle.MyCollider!.IsRunning));
    }
}
