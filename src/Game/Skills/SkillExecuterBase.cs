using System.Collections;

namespace Varnel.Skills;

/// <summary>Runs the skills of items.</summary>
public abstract class SkillExecuterBase : Component
{
    /// <summary>What the log tells of the work of skills.</summary>
    public SkillDebugFlags debugFlags;

    /// <summary>Has no effect: groups advance their routines themselves.</summary>
    public Routines? mec { get; set; }
    /// <summary>The items at work, in the order in which they were started.</summary>
    public List<ItemActivation> itemAssetActivations { get; } = new(2);

    /// <summary>Starts all groups of the item that belong to the action. What they do at once is done when this returns.</summary>
    public ItemActivation ActivateNewItemAssetSkills(ItemAsset item, SkillAction action, SkillData? sharedSkillData = null,
        BitArray? skillsEnabled = null, SkillDataFlags provided = SkillDataFlags.None)
    {
        GameLog.Write(this, GameLogLevel.DLevel3, $"ActivateNewItemAssetSkills {item}");
        ItemActivation activation = new(item, this)
        {
            skillsEnabled = skillsEnabled, sharedSkillData = sharedSkillData, skillDataProvided = provided,
        };
        itemAssetActivations.Add(activation);
        for (int i = 0; i < item.SkillGroups.Count && !activation.IsOver; i++)
            if (item.SkillGroups[i].Action == action) activation.ActivateSkillGroup((byte)i, callerId: 0, existing: null);
        if (activation.skillGroupActivations.Count == 0) GameLog.Write(this, item + " does nothing " + action);
        return activation;
    }

    /// <summary>The item of this type that was started first.</summary>
    public virtual ItemActivation? FindItemAssetActivations(GlobalType itemType)
    {
        foreach (ItemActivation item in itemAssetActivations)
            if (item.itemAsset.globalType == itemType) return item;
        return null;
    }

    public virtual void KillAllSkills()
    {
        for (int i = 0; i < itemAssetActivations.Count; i++) CleanupItemAssetActivation(itemAssetActivations[i]);
        itemAssetActivations.Clear();
    }

    /// <summary>Hears what groups and skills report of their work.</summary>
    public void Debug(string text, SkillDebugFlags category)
    {
        if ((debugFlags & category) != 0) GameLog.Write(this, text);
    }

    protected override void OnFrame()
    {
        // Backwards, so that one can leave the list, and those that skills start now wait for the next frame.
        for (int i = itemAssetActivations.Count - 1; i >= 0; i--)
            if (i < itemAssetActivations.Count) ProcessItemActivations(i);
    }

    protected override void OnDestroy() => KillAllSkills();

    /// <returns>Whether the item has ended: in the first frame that finds none of its groups running.</returns>
    private bool ProcessItemActivations(int index)
    {
        ItemActivation item = itemAssetActivations[index];
        bool running = false;
        int count = item.skillGroupActivations.Count;
        for (int i = 0; i < count && !item.IsOver; i++)
        {
            SkillGroupActivation group = item.skillGroupActivations[i];
            if (group.status >= SkillResult.Done) continue;
            running = true;
            SkillResult answer = item.ProcessGroup(group);
            if (item.IsOver) break;
            if (answer >= SkillResult.Done)
            {
                if (group.lastCoroutineBlocking != 0) answer = SkillResult.YieldFrame;
                else group.CleanupSkills();
            }
            group.status = answer;
            bool waits = group.coroutines is { Count: > 0 };
            group.LogGroup(SkillDebugFlags.Unsorted,
                $"Process group. status {answer} skillIndex {group.skillIndex} waitCoroutines {waits}");
        }
        if (running) return false;
        itemAssetActivations.RemoveAt(index);
        CleanupItemAssetActivation(item);
        return true;
    }

    private static void CleanupItemAssetActivation(ItemActivation item)
    {
        // First, so that a group under way sees it when one of its skills has ended everything.
        item.status = SkillResult.Done;
        for (int i = 0; i < item.skillGroupActivations.Count; i++)
        {
            SkillGroupActivation group = item.skillGroupActivations[i];
            group.DropRoutines();
            for (int skill = 0; skill < group.skillExecutionDatas.Length; skill++)
                if (!group.IsFinished(skill)) group.Finish(skill);
        }
        item.skillGroupActivations.Clear();
    }
}
