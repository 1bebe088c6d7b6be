namespace Game;

// The way to the clockmaker's house, from the mission on that brings the first wood for it.
public sealed partial class UiCanvas_Home
{
    private const int FirstMissionsForHouse = 2;

    public InputListener HouseButton = null!;
    public Image HouseNotificationImage = null!;
    public UiRect HouseHintPositioner = null!;

    private void CheckHouse()
    {
        int done = Data.GetMissionFixedDoneCount();
        HouseButton.Node.Active = done > 0 || Data.GetCompletedMissionsCount() >= FirstMissionsForHouse;
        HouseNotificationImage.Node.Active = Data.CanAffordNextRepairable;
        // Who has been there knows the way.
        if (done > 0 || hintShown || !HouseButton.Node.Active || !HouseNotificationImage.Node.Active) return;
        hintShown = true;
        ClickHint.Show(HouseHintPositioner.Node, Vector3.One, onReady: null);
    }
}
