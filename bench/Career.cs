using Game;
using Varnel.Input;

namespace Bench;

/// <summary>
/// After how many won runs each piece of the clockmaker's house stands, for players who bring home one, two or three stars a run.
/// They play the missions in their order, go back for the stars that they lack, and buy with coins only what is missing in the end.
/// </summary>
internal sealed class Career : IMeasurement
{
    private const int Stars = 3;
    /// <summary>Of all that the house costs, this much may be left for coins.</summary>
    private const float MostBought = 0.1f;

    private static DataHandler Player => DataHandler.instance!;
    private static RepairableLevel[] Levels => ResLoad.instance!.MissionFixesAsset.RepairableLevels;

    public bool Run()
    {
        bool good = true;
        for (int stars = Stars; stars > 0; stars--) good &= Run(stars);
        return good;
    }

    private static bool Run(int starsARun)
    {
        using EngineHost host = GameHost.Open();
        Scenes.Load("builtin/Start.scene");
        new Node("Regular") { Persistent = true }.Add<Game.Tests.Regular>();
        while (GUIPanels.instance.Live()?.isPanelActive(PanelId.UiCanvas_Home) != true) host.Frame(PlayedRun.Frame);

        Mission[] missions = ResLoad.instance!.missionsAsset.Missions;
        List<int> stands = [];
        int runs = 0;
        for (int round = 0; round < Stars; round++)
            for (int i = 0; i < missions.Length; i++)
            {
                if (missions[i].completion >= Stars) continue;
                runs++;
                for (int star = 0; star < starsARun; star++) Player.TryCompleteMission(i);
                Player.TryClaimUnclaimedMissions(-1, -1);
                Repair();
            }

        int missing = 0, whole = Levels.Sum(level => level.Costs.Sum(cost => cost.Amount));
        while (stands.Count < Levels.Length)
        {
            foreach (Structs.Value cost in Levels[stands.Count].Costs)
            {
                int lacks = Math.Max(0, cost.Amount - Player.GetResourceAmount(cost.Type));
                missing += lacks;
                Player.GiveCurrency(cost.Type, lacks, CurrencyGainReason.none, false);
            }
            Repair();
        }
        int price = missing * ResLoad.instance.generalConfigsAsset.ResourceBaseCost;
        return Measurements.Tell(missing <= whole * MostBought && price <= Player.CurrentCoinAmount,
            $"{starsARun} a run: {string.Join(' ', stands)} of {runs} runs; {missing} of {whole} pieces for {price} of {Player.CurrentCoinAmount} coins");

        void Repair()
        {
            while (Player.CanAffordNextRepairable && Player.TryToBuyNextRepairablesLevel()) stands.Add(runs);
        }
    }
}
