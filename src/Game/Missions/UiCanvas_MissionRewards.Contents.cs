/*
 * Fills the reward panel with tiles, and for two of the three kinds also gives the player what the
 * tiles show. A slot chest and a completed mission draw their contents here and pay them out
 * through GiveCurrency.
 */
namespace Game;

// What the chest holds, by the way in which it came.
public sealed partial class UiCanvas_MissionRewards
{
    private const int TilesInRow = 5;

    private static DataHandler Data => DataHandler.instance!;
    private static CurrenciesAsset Currencies => ResLoad.instance!.currenciesAsset;

    public void ShowAndClaimRewards()
    {
        switch (kind)
        {
            case MissionRewardsKind.ExtraChest:
                bool noEnergy = ResLoad.instance!.generalConfigsAsset.IsFlagEnabled(GeneralConfigFlags.TightEnergy);
                // These are only shown, not given, here. Under TightEnergy the energy among them
                // gets no tile.
                foreach (Structs.Value reward in extraRewards)
                    if (!noEnergy || reward.Type != GlobalType.Currency_Energy) AddTile(reward, showsCharacter: false);
                break;
            case MissionRewardsKind.SlotChest:
                foreach (Structs.Value reward in Currencies.DrawChestRewards(Data.TryOpenSlotOneChest()))
                {
                    Data.GiveCurrency(reward.Type, reward.Amount, CurrencyGainReason.chest, updateUi: true);
                    AddTile(reward, showsCharacter: false);
                }
                break;
            // Missions are claimed in order, so the claimed count is also the index of the next
            // one: after 4 claims it is index 4.
            case MissionRewardsKind.CompletedMission: ClaimMission(Data.GetClaimedMissionsCount()); break;
        }
        UIController.instance!.UpdateCoinsText(true);
    }

    private void ClaimMission(int index)
    {
        // The claim comes first, so nothing is drawn if it is refused. The first reward entry must
        // hold exactly one target reward, the chest; later entries are not looked at.
        if (!Data.TryClaimMission(index, silent: false) || MissionsAsset.Find(index) is not { } mission
            || mission.MissionRewards is not [{ TargetRewards: [var chest] }, ..]) return;
        foreach (Structs.Value reward in Currencies.DrawChestRewards(chest.RewardType))
        {
            Data.GiveCurrency(reward.Type, reward.Amount, CurrencyGainReason.mission_reward, updateUi: true);
            AddTile(reward, showsCharacter: true);
        }
    }

    private void AddTile(Structs.Value reward, bool showsCharacter) =>
        RewardTemplate.AddTo(Rewards.Node.ChildCount < TilesInRow ? Rewards : Rewards_2, reward, showsCharacter);
}
