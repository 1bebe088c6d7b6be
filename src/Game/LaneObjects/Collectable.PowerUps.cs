/*
 * Starts the skills of power-ups. Each StartSkill method names its kind to Start, which takes the
 * given item or looks one up and passes it to ExecuteItemAssetSkills. CanStart makes the same
 * lookup beforehand, without starting anything.
 */
namespace Game;

public sealed partial class Collectable
{
    /// <summary>Starts a power-up, or gives a running one its full time again.</summary>
    public static void ExecuteItemAssetSkills(ItemAsset item)
    {
        SkillExecuter skills = Main.instance!.skillExecuter;
        // Matches only if an activation exists and its first group is not yet done. A missing,
        // empty or finished one leads to a new activation.
        if (skills.FindItemAssetActivations(item.globalType) is { skillGroupActivations: [{ status: < SkillResult.Done }, ..] })
        {
            GameSkill skill = (GameSkill)item.SkillGroups[0].Skills[0];
            // Time runs up from 0, so setting it back restores the full length. A negative value
            // is left as it is.
            if (skill.Elapsed >= 0) skill.Elapsed = 0;
        }
        else skills.ActivateNewItemAssetSkills(item, SkillAction.OnActivate);
    }

    // Without an item they take the one of their kind.
    public static void StartSkill_DoubleCoins(ItemAsset? item) => Start(item, GlobalType.Skill_DoubleCoins);
    public static void StartSkill_Magnet(ItemAsset? item) => Start(item, GlobalType.Skill_Magnet);
    public static void StartSkill_FirstPerson(ItemAsset? item) => Start(item, GlobalType.Skill_FirstPerson);
    public static void StartSkill_Pogostick(ItemAsset? item) => Start(item, GlobalType.Skill_Pogostick);
    public static void StartSkill_SuperPowers(ItemAsset? item) => Start(item, GlobalType.Skill_SuperPowers);

    /// <summary>False for a power-up that could be picked up, but does nothing yet.</summary>
    public static bool CanStart(LaneObjectType powerUp) => powerUp switch
    {
        LaneObjectType.Collectable_DoubleCoins => Has(GlobalType.Skill_DoubleCoins),
        LaneObjectType.Collectable_Magnet => Has(GlobalType.Skill_Magnet),
        LaneObjectType.Collectable_FirstPerson => Has(GlobalType.Skill_FirstPerson),
        LaneObjectType.Collectable_Pogostick => Has(GlobalType.Skill_Pogostick),
        LaneObjectType.Collectable_SuperPowers => Has(GlobalType.Skill_SuperPowers),
        _ => true,
    };

    private static bool Has(GlobalType kind) => ResLoad.instance!.FindItemAsset(kind) != null;

    private static void Start(ItemAsset? item, GlobalType kind)
    {
        ItemAsset? chosen = item != null ? item : ResLoad.instance!.FindItemAsset(kind);
        // If the kind has no item nothing starts, which is the case that CanStart answers with
        // false.
        if (chosen != null) ExecuteItemAssetSkills(chosen);
    }
}
