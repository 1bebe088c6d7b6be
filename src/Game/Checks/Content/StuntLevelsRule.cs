/*
 * Looks up the levels of every character's stunts in the configuration and tests them in a chain,
 * so each listed stunt gives one error at most. A missing entry is reported at the character, a
 * wrong one at the configuration.
 */
namespace Game;

/// <summary>Each stunt has prices and scores, as many as the screens show, and each character can do one from the start.</summary>
public sealed class StuntLevelsRule : IContentCheck
{
    public string Code => "C016";

    public void Check(ContentCheck check)
    {
        // Only the first configuration is asked; without a live one there is nothing to compare
        // with, and the rule reports nothing.
        if (check.All<GeneralConfigsAsset>().FirstOrDefault().Live() is not { } configs) return;
        foreach (CharacterInfoAsset asset in check.All<CharacterInfoAsset>())
            foreach (CharacterInfo character in asset.Characters)
                for (int i = 0; i < character.Stunts.Length; i++)
                {
                    StuntType stunt = character.Stunts[i].StuntType;
                    string place = Place.Of("Characters[" + character.Character + "].Stunts", i);
                    // The order counts: levels[0] is read only once there are known to be six.
                    // Only a character's first stunt has to be free; the later ones may have a
                    // price.
                    if (configs.FindStuntLevels(stunt) is not { } levels)
                        check.Error(this, asset, place, "stuntPrices say nothing about " + stunt);
                    else if (levels.Length != 6)
                        check.Error(this, configs, nameof(configs.stuntPrices), stunt + " must have six levels: a locked one and five");
                    else if (i == 0 && levels[0].UpgradePrice > 0)
                        check.Error(this, configs, nameof(configs.stuntPrices), stunt + " must be free, or its character has no stunts");
                }
    }
}
