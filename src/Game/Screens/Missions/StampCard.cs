namespace Game;

/// <summary>A card with a stamp for each of ten missions.</summary>
public sealed class StampCard : Component
{
    private const int StampsPerCard = 10;

    public Node StampTemplate = null!;
    public Node StampsHolder = null!;
    /// <summary>Has a child for each place on the card; a new stamp comes down on its place there.</summary>
    public Node NewStampPositioner = null!;

    private bool cardFilled;

    /// <summary>Fills the card once.</summary>
    public void FillCard(bool newStamp)
    {
        if (cardFilled) return;
        cardFilled = true;
        Routines.Shared.Run(FillStamps(newStamp));
    }

    /// <summary>The ten missions among which the next one is; with all done, the ten before the last.</summary>
    public IEnumerator<Wait> FillStamps(bool newStamp)
    {
        int completed = DataHandler.instance!.GetCompletedMissionsCount(), total = ResLoad.instance!.missionsAsset.Missions.Length;
        int first = Math.Max(0, completed - (completed == total ? StampsPerCard + 1 : completed % StampsPerCard));
        for (int mission = first; mission < Math.Min(first + StampsPerCard, total); mission++)
        {
            Node stamp = StampTemplate.Copy(StampsHolder);
            stamp.Get<StampTemplate>()!.SetupStamp(mission, DataHandler.instance.GetIfMissionHelpsWithFixes(mission),
                filled: mission < completed, animate: newStamp && mission == completed - 1);
            stamp.Active = true;
        }
        yield return Wait.NextFrame;
    }
}
