/*
 * Pays out the opened chest and lays its contents out as tiles. PlayChestOpening calls
 * ShowAndClaimRewards, which picks the rewards by kind and adds a tile for each one to show, and
 * then starts PopUp. PopUp finds the tiles as children of the two rows, so they must be added
 * before it runs.
 */
namespace Game;

// What the chest holds, by the way in which it came.
public sealed partial class UiCanvas_MissionRewards
{
    private const int TilesInRow = 5;
    private const float TimeBetweenTiles = 0.14f;

    private static DataHandler Data => DataHandler.instance!;
    private static CurrenciesAsset Currencies => ResLoad.instance!.currenciesAsset;

    public void ShowAndClaimRewards()
    {
        switch (kind)
        {
            case MissionRewardsKind.ExtraChest:
                // Nothing is given in this case, so the flag only keeps energy out of the picture.
                bool noEnergy = ResLoad.instance!.generalConfigsAsset.IsFlagEnabled(GeneralConfigFlags.TightEnergy);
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
            // The count of claimed missions is also the index of the next one to claim: after 4
            // claims it is 4, the fifth mission.
            case MissionRewardsKind.CompletedMission: ClaimMission(Data.GetClaimedMissionsCount()); break;
        }
        UIController.instance!.UpdateCoinsText(true);
    }

    /// <summary>The tiles jump out of the chest one after another.</summary>
    private IEnumerator<Wait> PopUp()
    {
        List<ClipPlayer> tiles = [];
        foreach (UiRect row in (UiRect[])[Rewards, Rewards_2])
            for (int i = 0; i < row.Node.ChildCount; i++) tiles.Add(row.Node.Child(i).Get<ClipPlayer>()!);
        // All tiles shrink to nothing before the first one plays, so the later ones stay unseen
        // until their turn.
        foreach (ClipPlayer tile in tiles)
        {
            tile.Stop();
            tile.Node.LocalScale = Vector3.Zero;
        }
        // Eight tiles take about 1.12 seconds. PlayChestOpening does not wait for them, so a tap
        // can close the screen earlier.
        foreach (ClipPlayer tile in tiles)
        {
            tile.Play();
            Play(SoundEffectId.TokenCollect);
            yield return Wait.Seconds(TimeBetweenTiles);
        }
    }

    private void ClaimMission(int index)
    {
        // The claim is tried first, so a refused one draws and gives nothing. Only the first
        // reward group counts, and it must hold exactly one reward, whose type is the chest to
        // draw from.
        if (!Data.TryClaimMission(index, silent: false) || MissionsAsset.Find(index) is not { } mission
            || mission.MissionRewards is not [{ TargetRewards: [var chest] }, ..]) return;
        foreach (Structs.Value reward in Currencies.DrawChestRewards(chest.RewardType))
        {
            Data.GiveCurrency(reward.Type, reward.Amount, CurrencyGainReason.mission_reward, updateUi: true);
            AddTile(reward, showsCharacter: true);
        }
    }

    /// <summary>
    /// Seven rewards make a row of five and a row of two. The second row has no limit.
    /// </summary>
    private void AddTile(Structs.Value reward, bool showsCharacter) =>
        RewardTemplate.AddTo(Rewards.Node.ChildCount < TilesInRow ? Rewards : Rewards_2, reward, showsCharacter);
}
