/*
 * Runs the ready-made skills through the executer: starting groups and items, steering a group,
 * placing and moving instances, effects and stats. The tests put real skills between scripted
 * ones, whose entries in the call log show when the group got past them. A frame lasts a quarter
 * of a second, so half a second of waiting is two frames. Skills keep what belongs to one run in
 * the data of their activation, where several tests look for results. The last test leaves the
 * executer aside and works on worn items alone.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>The skills that items are put together from.</summary>
public sealed class SkillStepTests : IDisposable
{
    /// <summary>
    /// Makes a condition hold whatever marks the group has. It is shared by the tests, so none may
    /// change it.
    /// </summary>
    private static readonly ConditionalCheck Always = new() { compareFunction = CompareFunction.Always };

    private readonly SkillStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>The second group of the item takes half a second, two frames. What is called then, frame by frame.</summary>
    [Theory]
    [InlineData(2, true, 0, 0, "a|a|a -a|a|a|a -a|next -next")]
    [InlineData(2, false, 0, 0, "a a next -next|a a|a -a a -a")]
    [InlineData(2, false, 0.5f, 0, "a|a|a a -a|a|next -next a -a")]
    [InlineData(2, true, 0, 1, "a a next -next|a a|a -a a -a")]
    [InlineData(0, true, 0, 0, "next -next")]
    public void Groups_start_each_other(int count, bool oneByOne, float delay, byte untilId, string calls)
    {
        // The stat wins over the count of 100: with a stat of 0 no group starts and next runs at
        // once. With a delay of 0.5 the groups start at 0 and 0.5 seconds, and next follows at 1,
        // because the last start is followed by a delay too.
        ItemAsset item = SkillStage.Item(
            new ActivateSkillGroupSkill
            {
                skillGroupId = 2, count = 100, getCountFromStat = StatType.SkillActivationCount, blockBetweenEach = oneByOne,
                delayBetweenActivations = delay, blockOnlyUntilIdStarted = untilId, executionMode = SkillExecutionMode.BlockExecution,
            },
            stage.Skill("next", "D"));
        item.stats = [Stat(StatType.SkillActivationCount, count)];
        // Group ids count from 1, so this is group 2. It has no action set and does not start with
        // the item, as the row with a count of 0 shows.
        item.SkillGroups.Add(new SkillGroup { Skills = [new Counted(stage.Calls)] });
        stage.Executer.ActivateNewItemAssetSkills(item, SkillAction.OnActivate);
        foreach (string frame in calls.Split('|'))
        {
            Assert.Equal(frame, stage.Take());
            stage.Frame();
        }
    }

    /// <summary>
    /// The group starts itself without waiting, all within the activation. Something must cut that
    /// off: the test allows 2 to 100 activations, wants one error for the whole chain, and expects
    /// the groups to drain in the frames that follow.
    /// </summary>
    [Fact]
    public void Groups_that_start_each_other_without_an_end_come_to_one()
    {
        ItemAsset item = SkillStage.Item(new ActivateSkillGroupSkill { skillGroupId = 1, blockBetweenEach = false });
        stage.Executer.ActivateNewItemAssetSkills(item, SkillAction.OnActivate);
        Assert.InRange(stage.Executer.itemAssetActivations[0].skillGroupActivations.Count, 2, 100);
        for (int i = 0; i < 5; i++) stage.Frame();
        Assert.Empty(stage.Executer.itemAssetActivations);
        Assert.Equal(1, stage.TakeErrors());
    }

    [Fact]
    public void A_stat_without_an_end_starts_no_endless_row()
    {
        // Dividing with no value set is what leaves the stat without an end. The order matters, as
        // the skill that starts the groups reads the stat after both changes.
        ItemAsset item = SkillStage.Item(
            new ModifyStatSkill { statType = StatType.SkillActivationCount, action = ModifyStatAction.Increment, value = 1 },
            new ModifyStatSkill { statType = StatType.SkillActivationCount, action = ModifyStatAction.Divide },
            new ActivateSkillGroupSkill { skillGroupId = 2, getCountFromStat = StatType.SkillActivationCount, blockBetweenEach = false });
        item.stats = [Stat(StatType.SkillActivationCount, 1)];
        item.SkillGroups.Add(new SkillGroup { Skills = [stage.Skill("a", "D")] });
        stage.Executer.ActivateNewItemAssetSkills(item, SkillAction.OnActivate);
        // Each group logs "a" and "-a", so 255 groups leave 510 entries, all before the first
        // frame.
        Assert.Equal(2 * byte.MaxValue, stage.Calls.Count);
    }

    [Fact]
    public void Skills_steer_their_group()
    {
        // The first skip has no condition and so skips nothing. The second passes over exactly two
        // skills. Index -1 relative to the ending skill is "runs", which yields for ever but is
        // not called again.
        stage.Start(
            new SkipNextSkillsSkill { countToSkip = 2 }, stage.Skill("not skipped", "D"),
            new SkipNextSkillsSkill { conditionalCheck = Always, countToSkip = 2 },
            stage.Skill("skipped", "D"), stage.Skill("skipped", "D"), stage.Skill("runs", "Y"),
            new EndSkillExecutionSkill { conditionalCheck = Always, indexIsRelative = true, targetSkillIndex = -1 },
            new WaitSkill { Duration = 0.5f, executionMode = SkillExecutionMode.BlockExecution },
            new TerminateSkillGroupSkill { conditionalCheck = Always }, stage.Skill("never", "D"));
        Assert.Equal("not skipped -not skipped runs", stage.Take());
        // The wait of 0.5 seconds covers two frames. Ending a skill early does not clean it up;
        // "-runs" appears only when the group terminates after the wait.
        stage.Frame();
        Assert.Equal("", stage.Take());
        stage.Frame();
        Assert.Equal("-runs", stage.Take());
    }

    /// <summary>
    /// The routine has no end, so the wait gives up at its timeout of 1 second, which is four
    /// frames and four steps. The count stays at 4 over the other frames because the next skill
    /// drops the routine. Only the start of the log is compared, as "stays" is added again each
    /// frame.
    /// </summary>
    [Fact]
    public void A_group_can_wait_for_its_routines_or_drop_them()
    {
        int steps = 0;
        SkillStage.Scripted begin = new(stage.Calls, "D")
        {
            Name = "begin", Does = (group, index) => group.AddRoutine(Count(), false, index),
        };
        stage.Start(begin, new WaitCoroutinesDoneSkill { Timeout = 1, executionMode = SkillExecutionMode.BlockExecution },
            new KillCoroutinesSkill(), stage.Skill("end", "D"), stage.Skill("stays", "Y"));
        for (int i = 0; i < 8; i++) stage.Frame();
        Assert.StartsWith("begin -begin end -end stays", stage.Take(), StringComparison.Ordinal);
        Assert.Equal(4, steps);

        IEnumerator<Wait> Count()
        {
            while (true)
            {
                steps++;
                yield return Wait.NextFrame;
            }
        }
    }

    [Fact]
    public void What_a_skill_puts_into_the_world_is_turned_moved_and_taken_away_by_others()
    {
        Node template = new("Thing");
        CreateInstanceSkill create = new() { EffectPrefab = template };
        // The skills depend on their order. The position must be turned before the instance is
        // made from it, at index 2, which the test reads below. Moving covers 4 * 0.25 = 1 per
        // frame up to 1.9, then the turn takes three frames for its 0.6 seconds, so seven frames
        // are enough.
        ItemAsset item = SkillStage.Item(
            new CopyActivationPositionSkill
            {
                provideCopy = true, modifyOriginal = false, copyForwardFromInstance = false, copyPositionFromInstance = false,
            },
            new RotateInstanceSkill { rotateType = RotateType.SetRotation, angle = 90, duration = 0 },
            create,
            new MoveInstanceSkill { speed = 4, maxDistance = 1.9f, executionMode = SkillExecutionMode.BlockExecution },
            new RotateInstanceSkill
            {
                rotateType = RotateType.LinearInstanceLocal, angle = 90, duration = 0.6f, executionMode = SkillExecutionMode.BlockExecution,
            },
            new CopyActivationPositionSkill(), stage.Skill("stays", "Y"));
        SkillGroupActivation giver = stage.Start(stage.Skill("giver", "Y")).skillGroupActivations[0];
        InstanceSkillData shared = new(giver, 0) { activationPos = new Vector3(0, 1, 0) };
        SkillGroupActivation group = stage.Executer.ActivateNewItemAssetSkills(item, SkillAction.OnActivate, shared, null,
            SkillDataFlags.ActivationPosition).skillGroupActivations[0];
        InstanceSkillData made = (InstanceSkillData)group.skillExecutionDatas[2].skillActivation!;
        Assert.Equal(stage.Executer.Node, made.Instance!.Parent);
        for (int i = 0; i < 7; i++) stage.Frame();
        // It looked to the right and went there; then it turned once more.
        Assert.Equal((2, 1, 0), Rounded(made.Instance.Position));
        Assert.Equal((0, 0, -1), Rounded(made.Instance.Forward));
        // The last copy skill writes the place of the instance back into the data that holds it.
        Assert.Equal((made.Instance.Position, made.Instance.Forward), (made.activationPos, made.activationForward));
        stage.Executer.KillAllSkills();
        Assert.Null(made.Instance);
        // The reference is cleared by the kill itself, while the children are counted only after
        // one more frame.
        stage.Frame();
        Assert.Equal(0, stage.Executer.Node.ChildCount);

        // Whole numbers hide rounding errors, and the distance of 1.9 comes out as 2.
        static (int, int, int) Rounded(Vector3 v) => ((int)MathF.Round(v.X), (int)MathF.Round(v.Y), (int)MathF.Round(v.Z));
    }

    /// <summary>
    /// The called group finds the instance of show and writes its position into the data of place,
    /// in the group that called it. That happens within the activation, so no frame is needed.
    /// </summary>
    [Fact]
    public void A_group_tells_the_one_that_has_started_it_where_its_instance_is()
    {
        Node thing = new("Thing") { Position = new Vector3(1, 2, 3) };
        SkillStage.Scripted place = new(stage.Calls, "D") { Offers = SkillDataFlags.ActivationPosition };
        SkillStage.Scripted show = new(stage.Calls, "D")
        {
            Offers = SkillDataFlags.ActivationPosition | SkillDataFlags.Instance,
            Does = (group, index) => ((InstanceSkillData)group.skillExecutionDatas[index].skillActivation!).Instance = thing,
        };
        ItemAsset item = SkillStage.Item(place, new ActivateSkillGroupSkill { skillGroupId = 2 });
        item.SkillGroups.Add(new SkillGroup { Skills = [show, new CopyActivationPositionSkill { findTargetFromCaller = true }] });
        SkillGroupActivation caller = stage.Executer.ActivateNewItemAssetSkills(item, SkillAction.OnActivate).skillGroupActivations[0];
        Assert.Equal(thing.Position, ((InstanceSkillData)caller.skillExecutionDatas[0].skillActivation!).activationPos);
    }

    [Fact]
    public void Without_its_template_a_skill_says_so_and_the_group_goes_on()
    {
        SkillGroupActivation giver = stage.Start(stage.Skill("giver", "Y")).skillGroupActivations[0];
        stage.Executer.ActivateNewItemAssetSkills(
            SkillStage.Item(new CreateInstanceSkill(), new ParticleEffectSkill(), new ActivateItem(), stage.Skill("next", "D")),
            SkillAction.OnActivate, new InstanceSkillData(giver, 0), null, SkillDataFlags.ActivationPosition);
        stage.Frame();
        Assert.Contains("next", stage.Take(), StringComparison.Ordinal);
        // An item that does nothing at all.
        stage.Executer.ActivateNewItemAssetSkills(new ItemAsset(), SkillAction.OnActivate);
        stage.Frame();
        // The giver yields for ever and is the one item left.
        Assert.Single(stage.Executer.itemAssetActivations);
    }

    [Fact]
    public void An_item_can_start_another_one_several_times_in_turn()
    {
        ItemAsset other = SkillStage.Item(new Counted(stage.Calls));
        stage.Start(new ActivateItem { itemAsset = other, countActivations = 2 }, stage.Skill("next", "D"));
        // Each run of the other item takes three steps and must be over before the next begins;
        // twelve frames leave room for both and for next.
        for (int i = 0; i < 12; i++) stage.Frame();
        Assert.Equal("a a a -a a a a -a next -next", stage.Take());
    }

    [Fact]
    public void An_effect_stays_for_its_time_and_goes_with_its_group()
    {
        Node template = new("Effect");
        template.Add<ParticleSystem>().Duration = 0.5f;
        // The effect blocks for its two frames. Next then yields once, which keeps the group alive
        // and shows that the effect outlasts its duration until the group is gone.
        stage.Start(new ParticleEffectSkill { EffectTemplate = template, executionMode = SkillExecutionMode.BlockExecution },
            stage.Skill("next", "YD"));
        stage.Frame();
        Assert.Equal(("", 1), (stage.Take(), stage.Executer.Node.ChildCount));
        stage.Frame();
        Assert.Equal(("next", 1), (stage.Take(), stage.Executer.Node.ChildCount));
        stage.Frame();
        stage.Frame();
        Assert.Equal(0, stage.Executer.Node.ChildCount);
    }

    /// <summary>
    /// Set adds as well: 10 + 4 = 14. Multiplying leaves the stat of the item as it was.
    /// </summary>
    [Theory]
    [InlineData(ModifyStatAction.Increment, 5, 15)]
    [InlineData(ModifyStatAction.Set, 4, 14)]
    [InlineData(ModifyStatAction.Multiply, 3, 10)]
    public void What_a_skill_adds_to_a_stat_stays(ModifyStatAction action, float value, float then)
    {
        ItemAsset item = SkillStage.Item(new ModifyStatSkill { statType = StatType.Damage, action = action, value = value });
        ItemStat damage = new() { statType = StatType.Damage, value = new LevelableFloat(10, 10, LevelingType.Percentage, 5) };
        // The same object stands in the list twice, yet 5 is added once: 15, not 20.
        item.stats = [new ItemStat { statType = StatType.Speed }, damage, damage];
        stage.Executer.ActivateNewItemAssetSkills(item, SkillAction.OnActivate);
        Assert.Equal([0, then, then], item.stats.Select(static stat => stat.value.GetValue(0)));
    }

    /// <summary>
    /// Every change adds the worn sword's 5 to the last sum, not to the base of 10, even when only
    /// the hat changes. The last change puts the sword in for the hat and so ends at 30.
    /// </summary>
    [Fact]
    public void Worn_items_add_up_with_each_change_of_clothes()
    {
        SkillStatSet set = new([Stat(StatType.Damage, 10)]);
        ItemAsset sword = new() { globalType = GlobalType.Skill_Magnet, stats = [Stat(StatType.Damage, 5)] },
            hat = new() { globalType = GlobalType.Skill_Pogostick };
        List<float> values = [set.GetCalculatedValue(StatType.Damage)];
        Action[] changes =
            [() => set.Equip(sword), () => set.Equip(hat), () => set.Unequip(hat.globalType), () => set.UnequipAndReplace(sword, hat)];
        foreach (Action change in changes)
        {
            change();
            values.Add(set.GetCalculatedValue(StatType.Damage));
        }
        Assert.Equal([10, 15, 20, 25, 30], values);
        Assert.True(set.IsEquipped(sword.globalType) && set.IsSkillEnabled(SkillType.Magnet));
        set.EnableSkillToggle(this, [SkillType.Magnet]);
        set.SetSkillEnabled(SkillType.Pogostick, true);
        Assert.Equal([SkillType.Magnet, SkillType.Pogostick],
            Enum.GetValues<SkillType>().Where(skill => skill < SkillType.MAX && set.IsSkillEnabled(skill)));
    }

    /// <summary>
    /// Growth of 0 keeps the value the same at every level.
    /// </summary>
    private static ItemStat Stat(StatType type, float value) =>
        new() { statType = type, value = new LevelableFloat(value, 0, LevelingType.Flat, 0) };

    /// <summary>Runs for half a second of each activation.</summary>
    private sealed class Counted(List<string> calls) : BaseSkill
    {
        public override SkillData CreateSkillData(SkillGroupActivation group, byte skillIndex) => new WaitSkillData(group, skillIndex);

        public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
        {
            calls.Add("a");
            // The count lives in the data of this activation, so one skill object can serve
            // several groups at once, each with its own three steps.
            WaitSkillData data = (WaitSkillData)group.skillExecutionDatas[skillIndex].skillActivation!;
            return ++data.elapsed < 3 ? SkillResult.YieldFrame : SkillResult.Done;
        }

        public override void Cleanup(SkillGroupActivationBase group, byte skillIndex) => calls.Add("-a");
    }
}
