/*
 * Tests what a player gets for missions, from the star to the repair that follows.
 * TryCompleteMission gives a star and hands back its rewards; TryClaimUnclaimedMissions later pays
 * what was left to claim and returns how many missions it claimed. Two records must agree: the
 * packed state of a mission and the saved counts of completed and claimed missions. Tests change
 * the loaded assets directly where they need other rewards.
 */
namespace Game.Tests;

public sealed class MissionRewardTests
{
    [Fact]
    public void The_first_star_pays_and_opens_the_way()
    {
        using PlayerHost game = new PlayerHost().Begin();
        Assert.Equal([(GlobalType.Currency_Coins, 300), (GlobalType.Reward_UnlockPowerUp, (int)GlobalType.Skill_Magnet)],
            game.Player.TryCompleteMission(0).Select(static reward => (reward.Type, reward.Amount)));
        Assert.Equal(300, game.Player.CurrentCoinAmount);
        Assert.True(game.Player.IsSuperHeroUnlocked && game.Player.IsPowerUpUnlocked(GlobalType.Skill_Magnet));
        // The second star has nothing to pay at once, hence the empty list, but it still counts:
        // two stars gained and one mission completed.
        Assert.Empty(game.Player.TryCompleteMission(0));
        Assert.Equal((1, 0), (game.Player.GetCompletedMissionsCount(), game.Player.GetClaimedMissionsCount()));
        Assert.Equal(1, game.Player.GetNextMissionIndex());
        Assert.Equal(2, GameStateFlags.GetRunStatistic(StatId.StarsGained));

        // 200 and 300 for the stars; the next mission brings 200 more.
        Assert.Equal(1, game.Player.TryClaimUnclaimedMissions(-1, 5));
        // 300 from before, 200 + 300 for the two stars and 200 from the next mission make 1000.
        // Two stars of one mission count as one claimed mission.
        Assert.Equal((1000, 1), (game.Player.CurrentCoinAmount, game.Player.GetClaimedMissionsCount()));
        Assert.Equal(0, game.Player.TryClaimUnclaimedMissions(-1, -1));
        // An index of 99 or -1 is answered with an empty list or false and doesn't throw.
        Assert.Empty(game.Player.TryCompleteMission(99));
        Assert.False(game.Player.TryClaimMission(-1, true));
    }

    /// <summary>
    /// Claimed after the first star, the mission must pay the later stars as they come; claimed
    /// after the third, it must pay the three together. Both ways have to end with the same 3
    /// tokens.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Each_star_brings_its_reward_however_late_the_mission_is_claimed(int starsAtClaim)
    {
        using PlayerHost game = new PlayerHost().Begin();
        game.Loader.missionsAsset.Missions[0].MissionClaimRewards[1].TargetRewards =
            [new() { RewardType = GlobalType.Currency_PowerUpToken, RewardValue = 3 }];
        for (int star = 1; star <= 3; star++)
        {
            game.Player.TryCompleteMission(0);
            if (star == starsAtClaim) Assert.Equal(1, game.Player.TryClaimUnclaimedMissions(-1, -1));
        }
        // The level claimed follows up to 3 without a second claim, while the count of claimed
        // missions stays at 1.
        Assert.Equal((3, 3, 1), (game.Loader.missionsAsset.Missions[0].claim,
            game.Player.GetResourceAmount(GlobalType.Currency_PowerUpToken), game.Player.GetClaimedMissionsCount()));
    }

    [Fact]
    public void What_counts_over_several_runs_waits_for_no_claim()
    {
        using PlayerHost game = new PlayerHost().Begin();
        Mission mission = game.Loader.missionsAsset.Missions[7];
        for (int star = 0; star < 3; star++)
        {
            // Completion is not allowed here, so the amount only moves the progress; the star
            // comes from TryCompleteMission below. No claim is made in between, and still 5 more
            // are counted from the last target reached.
            game.Player.UpdateMissionProgress(7, 5, allowComplete: false);
            Assert.Equal(mission.previousTarget + 5, mission.progress);
            game.Player.TryCompleteMission(7);
        }
    }

    [Fact]
    public void A_mission_pays_once_even_when_its_state_was_lost()
    {
        using PlayerHost game = new PlayerHost().Begin();
        game.Player.TryCompleteMission(0);
        // Clears progress, completion and claim of the mission, but not the saved count of
        // completed missions. That count is what still tells that the mission was paid.
        game.Loader.missionsAsset.Missions[0].LoadSaveValue(0);
        Assert.Empty(game.Player.TryCompleteMission(0));
        Assert.Equal((300, 1), (game.Player.CurrentCoinAmount, game.Player.GetCompletedMissionsCount()));
    }

    [Fact]
    public void Progress_and_counts_come_back_with_the_save()
    {
        using TempFolder folder = new();
        using (PlayerHost game = new PlayerHost(folder.Path).Begin())
        {
            // Completes the missions 0 to 11 with one star each and claims none of them.
            for (int i = 0; i < 12; i++) game.Player.TryCompleteMission(i);
            game.Player.UpdateMissionProgress(16, 7, allowComplete: false);
            // As if the missions had other places then.
            game.Saved.setInt(SaveItemId.Mission_Progress_3, 0);
        }
        using PlayerHost next = new(folder.Path);
        Mission[] missions = next.Loader.missionsAsset.Missions;
        Assert.Equal((1, 0, 150), (missions[0].completion, missions[0].claim, missions[0].progress));
        // The saved value of this mission was set to 0 above, since the keys count from 1 and the
        // missions from 0. It comes back with one star and its target of 500, because it lies
        // within the twelve that were completed.
        Assert.Equal((1, 500), (missions[2].completion, missions[2].progress));
        Assert.Equal((0, 7), (missions[16].completion, missions[16].progress));
        // What lies on the way is open, claimed or not.
        Assert.True(next.Player.IsSiteUnlocked(Site.MiniScene_SweetTown));
        Assert.True(next.Player.IsCharacterUnlocked(CharacterType.Ruckett));
        Assert.False(next.Player.IsAccessoryUnlocked(AccessoryType.Light_Helmet));
    }

    [Fact]
    public void Rewards_of_one_currency_are_added_up_and_unlocks_are_not()
    {
        using PlayerHost game = new PlayerHost().Begin();
        // An unlock carries the number of what it opens in the same field as an amount of
        // currency.
        static Mission.Reward Reward(GlobalType type, int value) => new() { RewardType = type, RewardValue = value };
        game.Loader.missionsAsset.Missions[0].MissionRewards =
        [
            new()
            {
                TargetRewards =
                [
                    Reward(GlobalType.Resource_Wood, 4), Reward(GlobalType.Reward_UnlockSite, (int)Site.MiniScene_SweetTown),
                    Reward(GlobalType.Resource_Wood, 5), Reward(GlobalType.Reward_UnlockSite, (int)Site.MiniScene_FossilMuseum),
                ],
            },
        ];
        // Wood is 4 + 5 at the place of its first entry. The sites keep their own numbers 2 and 3;
        // added up they would be 5 and name another site.
        Assert.Equal([9, 2, 3], game.Player.TryCompleteMission(0).Select(reward => reward.Amount));
        Assert.Equal(9, game.Player.GetResourceAmount(GlobalType.Resource_Wood));
        Assert.True(game.Player.IsSiteUnlocked(Site.MiniScene_SweetTown) && game.Player.IsSiteUnlocked(Site.MiniScene_FossilMuseum));
    }

    [Fact]
    public void Without_the_journal_a_mission_is_claimed_as_it_ends()
    {
        using PlayerHost game = new PlayerHost().Begin();
        // With this flag a mission is completed and claimed in one step.
        game.Configs.BooleanFlags |= GeneralConfigFlags.SimplifiedUIFlow;
        game.Player.TryCompleteMission(0);
        // 300 for the star and 200 for its claim, without a call to claim.
        Assert.Equal((500, 1), (game.Player.CurrentCoinAmount, game.Player.GetClaimedMissionsCount()));
        // The low byte holds claim and completion as two digits, so 11 is one level of each.
        Assert.Equal(11, game.Int(SaveItemId.Mission_Progress_1) & 0xFF);

        // What the way on needs comes all the same.
        Mission next = game.Loader.missionsAsset.Missions[2];
        // These rewards belong to the mission after the one that is completed below; they are due
        // when the player reaches it.
        next.MissionReachedRewards =
        [
            new()
            {
                TargetRewards =
                [
                    new() { RewardType = GlobalType.Reward_UnlockSite, RewardValue = (int)Site.MiniScene_FossilMuseum },
                    new() { RewardType = GlobalType.Reward_UnlockCharacter, RewardValue = (int)CharacterType.Ruckett },
                    new() { RewardType = GlobalType.Reward_UnlockPowerUp, RewardValue = (int)GlobalType.Skill_Pogostick },
                ],
            },
        ];
        // The table has no entry for the character with number 0, so the index is one less than
        // the character.
        game.Configs.characterUnlocks.unlockValues[(int)CharacterType.Ruckett - 1].UnlockPriceRuntime = 2;
        game.Player.TryCompleteMission(1);
        // The site and the character are given in this flow too, the power-up is not.
        Assert.Equal((true, true, false), (game.Player.IsSiteUnlocked(Site.MiniScene_FossilMuseum),
            game.Player.IsCharacterUnlocked(CharacterType.Ruckett), game.Player.IsPowerUpUnlocked(GlobalType.Skill_Pogostick)));
        Assert.Equal(CharacterType.Ruckett, UiCanvas_Home.characterUnlockedInPreviousMission);
    }

    /// <summary>
    /// The repair costs 15 wood. The offer also wants a completed mission, but the purchase itself
    /// asks only for the material, so 15 wood and no mission can still buy.
    /// </summary>
    [Theory]
    [InlineData(15, 0, false, true)]
    [InlineData(15, 1, true, true)]
    [InlineData(14, 1, false, false)]
    public void A_repair_costs_material_and_is_offered_after_its_mission(int wood, int missions, bool offered, bool bought)
    {
        using PlayerHost game = new();
        game.Saved.setInt(SaveItemId.Resource_Wood, wood);
        game.Saved.setInt(SaveItemId.MissionsCompletedCount, missions);
        // As a damaged save may have it: it stands for none.
        game.Saved.setInt(SaveItemId.MissionFixesDoneCount, -3);
        Assert.Equal(offered, game.Player.CanAffordNextRepairable);
        Assert.Equal(bought, game.Player.TryToBuyNextRepairablesLevel());
        // The damaged -3 counted as 0, so one purchase makes it 1 and not -2. A refused purchase
        // leaves the wood untouched.
        Assert.Equal(bought ? (1, 0) : (0, wood), (game.Player.GetMissionFixedDoneCount(), game.Int(SaveItemId.Resource_Wood)));
        // With as many repairs done as there are levels, nothing is left to offer or to buy.
        game.Saved.setInt(SaveItemId.MissionFixesDoneCount, game.Loader.MissionFixesAsset.RepairableLevels.Length);
        Assert.False(game.Player.CanAffordNextRepairable || game.Player.TryToBuyNextRepairablesLevel());
    }
}
