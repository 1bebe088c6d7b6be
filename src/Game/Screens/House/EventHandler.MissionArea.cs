/*
 * Handles the actions of the repair area: repairing, buying missing resources and showing the
 * stamp card. Purchases change DataHandler first, and ShowResources then redraws the amounts.
 */
namespace Game;

public sealed partial class EventHandler
{
    private void SetMissionAreaHandlers()
    {
        handlers[(int)ID.Event_FixMissionAsset] = static (_, _, _) => MissionFixes.instance.Live()?.TestFixes();
        handlers[(int)ID.Button_TryToDoRepairs] = static (_, _, _) =>
        {
            // Comparing with true also covers a missing area, whose null result counts as no
            // repair.
            if (MissionFixes.instance.Live()?.TryToDoRepairs() == true) ShowResources();
        };
        handlers[(int)ID.Button_BuyResources] = static (_, arg, _) =>
        {
            if (int.TryParse(arg, NumberStyles.Integer, CultureInfo.InvariantCulture, out int type)) BuyMissing((GlobalType)type);
        };
        Set<UiCanvas_MissionArea>(ID.Event_ChangeStampCardVisibility, static (area, arg) =>
        {
            // "1" shows the card and any other number hides it; text that is no number changes
            // nothing.
            if (int.TryParse(arg, NumberStyles.Integer, CultureInfo.InvariantCulture, out int visible))
                area.StampCardVisible(visible == 1, newStamp: false);
        });
    }

    /// <summary>Buys what the next repair still needs of that resource.</summary>
    private static void BuyMissing(GlobalType resource)
    {
        DataHandler data = DataHandler.instance!;
        RepairableLevel[] levels = ResLoad.instance!.MissionFixesAsset.RepairableLevels;
        int next = data.GetMissionFixedDoneCount();
        // The count of finished repairs is also the index of the next one. Once it reaches the
        // array's length, nothing is left to buy for.
        if ((uint)next >= (uint)levels.Length) return;
        // With a cost of 50 and 30 in stock, 20 are missing, priced at 20 times ResourceBaseCost.
        int missing = Array.FindLast(levels[next].Costs, cost => cost.Type == resource).Amount - data.GetResourceAmount(resource);
        if (missing < 1) return;
        int price = missing * ResLoad.instance.generalConfigsAsset.ResourceBaseCost;
        data.PurchaseCurrency(new Structs.Value(GlobalType.Currency_Coins, price), new Structs.Value(resource, missing));
        ShowResources();
    }

    private static void ShowResources() => TryCall<UiCanvas_MissionArea>(static (area, _) => area.UpdateResourceView());
}
