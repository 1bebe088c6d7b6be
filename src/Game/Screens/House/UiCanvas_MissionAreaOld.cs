namespace Game;

/// <summary>The meta area's earlier screen: a card of stamps in place of costs. Nothing in the game opens it.</summary>
public sealed class UiCanvas_MissionAreaOld : GUIPanel
{
    public Node StampCard = null!;
    /// <summary>In place of the closed card.</summary>
    public Node StampCardIcon = null!;
    public Node NextMissionButton = null!;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) { }

    public override void show()
    {
        if (MissionFixes.instance.Live() is not { ShowCard: true } area) return;
        area.ShowCard = false;
        StampCardVisible(visible: true, newStamp: true);
    }

    public void StampCardVisible(bool visible, bool newStamp)
    {
        StampCard.Active = visible;
        StampCardIcon.Active = !visible;
        if (visible)
        {
            NextMissionButton.Active = false;
            StampCard.Get<StampCard>()!.FillCard(newStamp);
            return;
        }
        if (DataHandler.instance!.GetEnergyAmount() >= 1) NextMissionButton.Active = true;
        MissionFixes.instance.Live()?.StampCardClosed();
    }
}
