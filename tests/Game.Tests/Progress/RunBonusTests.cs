/*
 * Tests the cards that offer a bonus for playing a certain character. CheckBonusCharacters draws a
 * set for free runs or for missions and keeps it until a run has been counted. GetBonusText
 * describes a card, and the start of a level turns the card of the selected character into the
 * bonus of the run. Two tests put their own set in place of the drawn one.
 */
namespace Game.Tests;

public sealed class RunBonusTests
{
    [Fact]
    public void Bonus_characters_stay_until_a_run_has_been_counted()
    {
        using TestHost host = Program.StartInMenu();
        Main main = Main.instance!;
        main.CheckBonusCharacters(MissionType.None);
        BonusCharacterSet set = main.CurrentFreeRunBonusCharacters!;
        // Three different characters are wanted; None is taken out first, so an empty card would
        // make the number too small.
        Assert.Equal(3, set.BonusCharacters.Select(entry => entry.BonusCharacter).Where(character => character != CharacterType.None)
            .Distinct().Count());
        Assert.Equal(3, set.BonusCharacters.Select(entry => entry.RunBonusIndex).Distinct().Count());
        main.CheckBonusCharacters(MissionType.None);
        // Compared by reference, because a new draw could by chance hold the same cards.
        Assert.Same(set, main.CurrentFreeRunBonusCharacters);
        main.CheckBonusCharacters(MissionType.Run);
        Assert.NotSame(set, main.CurrentMissionBonusCharacters);

        // The menu alone doesn't bring new cards; the count of runs must have grown as well.
        GameStateFlags.AddRunStatistic(StatId.CountRuns, 1);
        main.loadMenu("", GameState.MainMenu);
        host.Arrive();
        main.CheckBonusCharacters(MissionType.None);
        Assert.NotSame(set, main.CurrentFreeRunBonusCharacters);
    }

    [Fact]
    public void Each_card_says_what_it_brings_however_far_the_player_has_come()
    {
        using TestHost host = Program.StartInMenu();
        RunBonus[] bonuses = ResLoad.instance!.generalConfigsAsset.runBonuses.runBonuses;
        // The filter keeps the place of a bonus in the full table, as RunBonusIndex needs it.
        // GetBonusText below takes the place of the card instead. Bonuses that open only after
        // more missions than there are get no card.
        BonusCharacterEntry[] cards = [.. Enumerable.Range(0, bonuses.Length)
            .Where(i => bonuses[i].AvailableAfterMission <= ResLoad.instance.missionsAsset.Missions.Length)
            .Select(static i => new BonusCharacterEntry { BonusCharacter = CharacterType.Korvel, RunBonusIndex = i })];
        Main.instance!.CurrentFreeRunBonusCharacters = new BonusCharacterSet { BonusCharacters = cards };
        // Without this the check below would also pass on an empty list.
        Assert.True(cards.Length >= 3);
        Assert.All(Enumerable.Range(0, cards.Length), static i => Assert.NotEqual("", Main.instance.GetBonusText(MissionType.None, i)));
    }

    [Theory]
    [InlineData(CharacterType.Korvel, RunBonusType.Coins, 2)]
    [InlineData(CharacterType.Yandle, RunBonusType.None, 0)]
    public void Only_the_character_of_the_card_brings_its_bonus(CharacterType selected, RunBonusType bonus, float value)
    {
        using TestHost host = Program.StartInMenu();
        Main.instance!.CurrentFreeRunBonusCharacters = new BonusCharacterSet
        {
            BonusCharacters = [new BonusCharacterEntry { BonusCharacter = CharacterType.Korvel, RunBonusIndex = 0 }, default, default],
        };
        Assert.Equal("x2 Coins", Main.instance.GetBonusText(MissionType.None, 0));
        // An empty card and a place behind the last card, 3 of 3, both give an empty text.
        Assert.Equal("", Main.instance.GetBonusText(MissionType.None, 1));
        Assert.Equal("", Main.instance.GetBonusText(MissionType.None, 3));
        // The character is chosen before the level opens, since the bonus is fixed at the start of
        // the run.
        DataHandler.instance!.SelectedCharacter = selected;
        host.OpenStillLevel();
        Assert.Equal(new ActiveRunBonus(bonus, value), Main.instance.RuntimeStatisticsValues.CurrentRunBonus);
    }
}
