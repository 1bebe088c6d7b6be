/*
 * Starts another item a set number of times in sequence. Execute only queues a blocking routine;
 * that routine starts the item, then looks once a frame at the status of its first group and goes
 * on when that has reached Done.
 */
namespace Game;

/// <summary>Starts another item, several times if wanted, each when the one before has ended. No item uses this step yet.</summary>
[AssetMenu("RUdeza/Skills/ActivateItem")]
[SkillInfo(SkillCategory.Automation, "ActivateItem", SkillType.AlwaysActive)]
public sealed class ActivateItem : BaseSkill
{
    public int countActivations = 1;
    public ItemAsset? itemAsset;

    public override bool IsBlocking => true;

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        group.AddRoutine(ActivateInTurn(group.itemAssetActivations.skillExecuter), blocking: true, skillIndex);
        return SkillResult.Done;
    }

    private IEnumerator<Wait> ActivateInTurn(SkillExecuterBase executer)
    {
        if (itemAsset == null || !itemAsset.SkillGroups.Exists(static group => group.Action == SkillAction.OnActivate)) yield break;
        for (int i = 0; i < countActivations; i++)
        {
            SkillGroupActivation first = executer.ActivateNewItemAssetSkills(itemAsset, SkillAction.OnActivate).skillGroupActivations[0];
            // The wait comes before the test, so each activation takes at least one frame: three
            // need three or more.
            do yield return Wait.NextFrame;
            while (first.status < SkillResult.Done);
        }
    }
}
