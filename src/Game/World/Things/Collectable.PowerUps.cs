namespace Game;

public sealed partial class Collectable
{
    /// <summary>Starts a power-up, or gives a running one its full time again.</summary>
    public static void ExecuteItemAssetSkills(ItemAsset item)
    {
        SkillExecuter skills = Main.instance!.skillExecuter;
        if (skills.FindItemAssetActivations(item.globalType) is { skillGroupActivations: [{ status: < SkillResult.Done }, ..] })
        {
            // A power-up that something has ended a moment ago stays ended.
            if (item.SkillGroups[0].Skills is [GameSkill { Elapsed: >= 0 and < float.PositiveInfinity } skill, ..]) skill.Elapsed = 0;
        }
        else skills.ActivateNewItemAssetSkills(item, SkillAction.OnActivate);
    }

    // Without an item, the one of the power-up's kind is taken.
    public static void StartSkill_DoubleCoins(ItemAsset? item) => Start(item, GlobalType.Skill_DoubleCoins);
    public static void StartSkill_Magnet(ItemAsset? item) => Start(item, GlobalType.Skill_Magnet);
    public static void StartSkill_FirstPerson(ItemAsset? item) => Start(item, GlobalType.Skill_FirstPerson);
    public static void StartSkill_Pogostick(ItemAsset? item) => Start(item, GlobalType.Skill_Pogostick);
    public static void StartSkill_SuperPowers(ItemAsset? item) => Start(item, GlobalType.Skill_SuperPowers);

    private static void Start(ItemAsset? item, GlobalType kind)
    {
        ItemAsset? chosen = item != null ? item : ResLoad.instance!.FindItemAsset(kind);
        if (chosen != null) ExecuteItemAssetSkills(chosen);
    }
}
