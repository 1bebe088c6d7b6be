/*
 * Looks for each listed power-up among those of every character and reports each pair of character
 * and power-up that has no first level with a duration above 0. An entry without levels yields a
 * default level with the duration 0, so it is reported like a missing one.
 */
namespace Game;

/// <summary>Every character can use every power-up, and it lasts from its first level on.</summary>
public sealed class PowerUpLevelsRule : IContentCheck
{
    private static readonly GlobalType[] PowerUps =
    [
        GlobalType.Skill_SuperPowers, GlobalType.Skill_DoubleCoins, GlobalType.Skill_Magnet, GlobalType.Skill_FirstPerson,
        GlobalType.Skill_Pogostick,
    ];

    public string Code => "C017";

    public void Check(ContentCheck check)
    {
        foreach (CharacterInfoAsset asset in check.All<CharacterInfoAsset>())
            foreach (CharacterInfo character in asset.Characters)
                foreach (GlobalType powerUp in PowerUps)
                    if (!character.PowerUps.Any(entry => entry.PowerUp == powerUp && entry.PowerUpLevels.FirstOrDefault().Duration > 0))
                        check.Error(this, asset, "Characters[" + character.Character + "].PowerUps",
                            powerUp + " needs a first level with a duration, or it ends as soon as it is picked up");
    }
}
