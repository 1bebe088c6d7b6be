/*
 * Pins down how the executer steps a group of skills through frames: order, blocking, routines,
 * cleanup, failures and the lookup of data. The tests build scripted skills that write into the
 * call log of one stage, start them as an item, advance frames and compare the log or the state of
 * the activations. Starting an item already takes its first step, so the first look at the log
 * comes before any frame. A look also empties the log, so the next one shows only what came since.
 * xUnit makes a new instance for every case, which gives each its own stage.
 */
using System.Collections;

namespace Game.Tests;

public sealed class SkillGroupTests : IDisposable
{
    private readonly SkillStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Each skill: its answers, and behind a colon b when it blocks, c when the next one is chained to it, u when the group waits for
    /// the whole chain, x when it is switched off, p when it offers data. What is called then, frame by frame.
    /// </summary>
    [Theory]
    [InlineData("D D", "1 -1 2 -2|")]
    [InlineData("YYD D", "1 2 -2|1|1 -1")]
    [InlineData("YD:b D", "1|1 -1 2 -2|")]
    [InlineData("D:p D YD:b", "1 2 -2 3|3 -3 -1|")]
    [InlineData("D:p T D", "1 2 -2 -1||")]
    [InlineData("YT:b D", "1|1 -1|")]
    [InlineData("YD A D", "1 2 -2|1 -1 3 -3|")]
    [InlineData("A Y", "1 -1|2|2")]
    [InlineData("D:xc D D", "3 -3||")]
    [InlineData("D:x D", "2 -2|")]
    [InlineData("YYD:cu D D", "1|1|1 -1 2 -2 3 -3|")]
    [InlineData("YYD:c YYD:b D", "1 2|1 2 3 -3|1 -1 2 -2")]
    public void Skills_run_in_the_order_and_the_frames_that_their_modes_ask_for(string skills, string calls)
    {
        // Numbers start at 1 and serve as names, so a cleanup of the first skill reads "-1".
        BaseSkill[] made = [.. skills.Split(' ').Select((text, i) => Make(text, i + 1))];
        stage.Start(made);
        // The first part is what the start itself calls, hence the comparison before the frame. A
        // bar at the end leaves an empty last part, which demands a frame without any call: "1 -1
        // 2 -2|" means all in the start, then nothing.
        foreach (string frame in calls.Split('|'))
        {
            Assert.Equal(frame, stage.Take());
            stage.Frame();
        }
        // Some rows end with skills still running, such as "A Y", whose second skill yields for
        // ever. Killing must empty the list for those too.
        stage.Executer.KillAllSkills();
        Assert.Empty(stage.Executer.itemAssetActivations);

        SkillStage.Scripted Make(string text, int number)
        {
            string[] parts = text.Split(':');
            string marks = parts.ElementAtOrDefault(1) ?? "";
            SkillExecutionMode mode = marks.Contains('b') ? SkillExecutionMode.BlockExecution : 0;
            if (marks.Contains('c')) mode |= SkillExecutionMode.NextSkillChained;
            if (marks.Contains('u')) mode |= SkillExecutionMode.BlockUntilAllChainedActivated;
            // Only a skill marked p gets data of its own. In "D:p D YD:b" that defers its cleanup
            // to the end of the group, so -1 comes after -3 although the skill was done at once.
            return new SkillStage.Scripted(stage.Calls, parts[0])
            {
                Name = number.ToString(CultureInfo.InvariantCulture), executionMode = mode, Enabled = !marks.Contains('x'),
                Offers = marks.Contains('p') ? SkillDataFlags.Instance : SkillDataFlags.None,
            };
        }
    }

    /// <summary>
    /// The status is read before each frame, since it moves on by one stage at a time: CallAgain
    /// after the start, AtEnd after one frame, and after the second the item is Done and off the
    /// list.
    /// </summary>
    [Fact]
    public void An_item_stays_listed_for_one_frame_after_its_last_group()
    {
        ItemActivation item = stage.Start(stage.Skill("a", "D"));
        Assert.Equal(SkillResult.CallAgain, item.skillGroupActivations[0].status);
        stage.Frame();
        Assert.Equal(SkillResult.AtEnd, item.skillGroupActivations[0].status);
        Assert.Same(item, stage.Executer.FindItemAssetActivations(GlobalType.None));
        stage.Frame();
        Assert.Empty(stage.Executer.itemAssetActivations);
        Assert.Equal(SkillResult.Done, item.status);
    }

    /// <summary>
    /// Four steps are one of the first routine and three of the second, the only one added with
    /// true. While that one runs, neither the third routine nor the next skill begins. The count is
    /// still 4 a frame later, so the third never takes a step, and power is cleaned up last.
    /// </summary>
    [Fact]
    public void A_routine_holds_its_group_up_until_it_ends_and_lets_no_other_begin()
    {
        int steps = 0;
        SkillStage.Scripted power = new(stage.Calls, "D") { Name = "power", Does = Begin };
        stage.Start(power, stage.Skill("next", "D"));
        for (int i = 0; i < 3; i++) stage.Frame();
        Assert.Equal((4, "power"), (steps, stage.Take()));
        stage.Frame();
        Assert.Equal((4, "next -next -power"), (steps, stage.Take()));

        void Begin(SkillGroupActivation group, byte index)
        {
            // This one ends first, and holds nothing up.
            group.AddRoutine(Count(1), false, index);
            group.AddRoutine(Count(3), true, index);
            group.AddRoutine(Count(100), false, index);
        }

        IEnumerator<Wait> Count(int times)
        {
            for (int i = 0; i < times; i++)
            {
                steps++;
                // The group takes the next step in the next frame, whatever the routine asks for.
                yield return Wait.Seconds(50);
            }
        }
    }

    /// <summary>
    /// The routine never ends, so the group would stay at power for good. Starting the same group
    /// again returns the same activation and runs it from its first skill, which drops the routine.
    /// Power then runs a second time and is cleaned up within that call.
    /// </summary>
    [Fact]
    public void A_kept_group_begins_anew_and_can_drop_what_held_it_up()
    {
        SkillStage.Scripted power = new(stage.Calls, "D") { Name = "power", Does = BeginOnce };
        ItemAsset asset = SkillStage.Item(new KillCoroutinesSkill(), power);
        asset.SkillGroups[0].skillGroupFlags = SkillGroupFlags.KeepEarlierSkillGroupActivation;
        ItemActivation item = stage.Executer.ActivateNewItemAssetSkills(asset, SkillAction.OnActivate);
        for (int i = 0; i < 5; i++) stage.Frame();
        SkillGroupActivation group = Assert.Single(item.skillGroupActivations);
        Assert.Same(group, item.ActivateSkillGroup(0, 0, null));
        Assert.Single(item.skillGroupActivations);
        Assert.Equal("power power -power", stage.Take());
        for (int i = 0; i < 2; i++) stage.Frame();
        Assert.Empty(stage.Executer.itemAssetActivations);

        void BeginOnce(SkillGroupActivation group, byte index)
        {
            // The name is logged before this runs, so the count is 1 only in the first run. Taking
            // the log earlier in the test would reset it, and the second run would block again.
            if (stage.Calls.Count == 1) group.AddRoutine(Forever(), true, index);
        }

        static IEnumerator<Wait> Forever()
        {
            while (true) yield return Wait.NextFrame;
        }
    }

    /// <summary>
    /// The bit at the index of a skill's type decides whether it runs. The other skill keeps its
    /// default type, whose bit is off, and so is neither called nor cleaned up.
    /// </summary>
    [Fact]
    public void Only_skills_of_the_kinds_that_are_on_run()
    {
        BitArray on = new((int)SkillType.MAX) { [(int)SkillType.Magnet] = true };
        SkillStage.Scripted magnet = stage.Skill("magnet", "D");
        magnet.skillType = SkillType.Magnet;
        stage.Executer.ActivateNewItemAssetSkills(SkillStage.Item(stage.Skill("other", "D"), magnet), SkillAction.OnActivate, null, on);
        stage.Frame();
        Assert.Equal("magnet -magnet", stage.Take());
    }

    /// <summary>
    /// By call, the log reads: other; end next; end next other; then end, which kills all. Each
    /// skill is cleaned up once, even end, which still answers D after the kill, and next gets no
    /// turn in that frame.
    /// </summary>
    [Fact]
    public void Whoever_ends_all_skills_from_within_leaves_nothing_running()
    {
        SkillStage.Scripted end = new(stage.Calls, "YYD") { Name = "end", Does = (_, _) => KillAtThirdStep() };
        stage.Start(stage.Skill("other", "Y"));
        stage.Start(end, stage.Skill("next", "Y"));
        for (int i = 0; i < 4; i++) stage.Frame();
        Assert.Empty(stage.Executer.itemAssetActivations);
        // The newest item has its turn first.
        Assert.Equal("other end next end next other end -other -end -next", stage.Take());

        void KillAtThirdStep()
        {
            if (stage.Calls.Count(static call => call == "end") == 3) stage.Executer.KillAllSkills();
        }
    }

    /// <summary>
    /// The failing skill is cleaned up first, then the one before it, and the skill after it never
    /// starts. The other item goes on yielding, and the error is reported once although three more
    /// frames pass.
    /// </summary>
    [Fact]
    public void A_skill_that_fails_ends_its_group_alone()
    {
        SkillStage.Scripted bad = new(stage.Calls, "D") { Name = "bad", Does = static (_, _) => throw new InvalidDataException() };
        stage.Start(stage.Skill("first", "Y"), bad, stage.Skill("next", "D"));
        stage.Start(stage.Skill("other", "Y"));
        Assert.Equal("first bad -bad -first other", stage.Take());
        for (int i = 0; i < 3; i++) stage.Frame();
        Assert.Equal("other other other", stage.Take());
        Assert.Single(stage.Executer.itemAssetActivations);
        Assert.Equal(1, stage.TakeErrors());
    }

    /// <summary>
    /// The search goes backwards from index 2. Near, at 1, offers an instance and wins that search;
    /// the position is found only at 0, which a depth of 1 does not reach. What the group lacks
    /// altogether comes from the data handed in at the start.
    /// </summary>
    [Fact]
    public void Data_comes_from_the_nearest_skill_that_offers_all_of_it()
    {
        SkillStage.Scripted near = new(stage.Calls, "D") { Name = "near", Offers = SkillDataFlags.Instance },
            far = new(stage.Calls, "D") { Name = "far", Offers = SkillDataFlags.Instance | SkillDataFlags.ActivationPosition };
        ItemAsset item = SkillStage.Item(far, near, stage.Skill("user", "Y"));
        SkillGroupActivation other = stage.Start(stage.Skill("giver", "Y")).skillGroupActivations[0];
        SkillData shared = new(other, 0);
        SkillGroupActivation group = stage.Executer.ActivateNewItemAssetSkills(item, SkillAction.OnActivate, shared, null,
            SkillDataFlags.Parent).skillGroupActivations[0];
        Assert.Same(group.skillExecutionDatas[1].skillActivation, group.FindSkillData(SkillDataFlags.Instance, 2, false, 100));
        Assert.Same(group.skillExecutionDatas[0].skillActivation, group.FindSkillData(SkillDataFlags.ActivationPosition, 2, false, 100));
        Assert.Null(group.FindSkillData(SkillDataFlags.ActivationPosition, 2, false, 1));
        Assert.Same(shared, group.FindSkillData(SkillDataFlags.Parent, 2, false, 100));
    }

    /// <summary>
    /// The marks of skills 0 to 2 read as binary 101, which is 5, and that number stands left of
    /// the comparison: Greater with 4 asks 5 &gt; 4. Skills 3 and 4 lie beyond the depth of 3, so
    /// their marks must not change the result.
    /// </summary>
    [Theory]
    [InlineData(CompareFunction.Equal, 5, true)]
    [InlineData(CompareFunction.Less, 5, false)]
    [InlineData(CompareFunction.LessEqual, 5, true)]
    [InlineData(CompareFunction.Greater, 4, true)]
    [InlineData(CompareFunction.NotEqual, 5, false)]
    [InlineData(CompareFunction.GreaterEqual, 6, false)]
    [InlineData(CompareFunction.Always, 0, true)]
    [InlineData(CompareFunction.Disabled, 5, false)]
    public void A_condition_compares_the_marks_of_the_first_skills(CompareFunction compare, int value, bool holds)
    {
        SkillGroupActivation group = stage.Start([.. Enumerable.Range(0, 5).Select(_ => stage.Skill("a", "Y"))]).skillGroupActivations[0];
        foreach (int marked in new[] { 0, 2, 3, 4 })
            group.skillExecutionDatas[marked].skillActivationEnded |= SkillGroupActivationBase.BitConditional;
        ConditionalCheck check = new() { compareFunction = compare, maxDepth = 3, value = value };
        Assert.Equal(holds, check.Check(group, 4));
        // The first skill has none before it.
        bool holdsForNothing = compare is CompareFunction.Always or CompareFunction.Less or CompareFunction.LessEqual
            or CompareFunction.NotEqual;
        // Index 0 gives the number 0, so Less with 5 holds here although it fails for index 4.
        Assert.Equal(holdsForNothing, check.Check(group, 0));
    }
}
