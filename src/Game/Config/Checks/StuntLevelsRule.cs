/*
 * Checks the stunts of each character against the prices in the general configs. FindStuntLevels
 * gives the levels of a stunt, and the tests form a chain, so each stunt gets one report at most.
 * Without general configs there is nothing to compare, and the rule ends quietly.
 */
namespace Game;

/// <summary>Each stunt has prices and scores, as many as the screens show, and each character can do one from the start.</summary>
public sealed class StuntLevelsRule : IContentCheck
{
    /// <summary>
    /// The number of levels that each stunt must have, neither more nor fewer.
    /// </summary>
    private const int Levels = 6;

    public string Code => "C016";

    public void Check(ContentCheck check)
    {
        if (check.All<GeneralConfigsAsset>().FirstOrDefault().Live() is not { } configs) return;
        foreach (CharacterInfoAsset asset in check.All<CharacterInfoAsset>())
            foreach (CharacterInfo character in asset.Characters)
                for (int i = 0; i < character.Stunts.Length; i++)
                {
                    StuntType stunt = character.Stunts[i].StuntType;
                    string place = string.Create(CultureInfo.InvariantCulture, $"Characters[{character.Character}].Stunts[{i}]");
                    // The order matters: levels must be found and counted before levels[0] is
                    // read. Only the first stunt of a character must be free; later ones may cost
                    // something.
                    if (configs.FindStuntLevels(stunt) is not { } levels) check.Error(this, asset, place, "stuntPrices say nothing about " + stunt);
                    else if (levels.Length != Levels)
                        check.Error(this, configs, nameof(configs.stuntPrices), string.Create(CultureInfo.InvariantCulture, $"{stunt} must have {Levels} levels, not {levels.Length}"));
                    else if (i == 0 && levels[0].UpgradePrice > 0)
                        check.Error(this, configs, nameof(configs.stuntPrices), stunt + " is the first one of " + character.Character + " and must cost nothing, or he has none");
                }
    }
}
