namespace Game;

/// <summary>A card with a stamp for each of ten missions.</summary>
public sealed partial class StampCard : Component
{
    public Node StampTemplate = null!;
    public Node StampsHolder = null!;
    /// <summary>Has a child for each place on the card; a new stamp comes down on its place there.</summary>
    public Node NewStampPositioner = null!;

    /// <summary>Fills the card once.</summary>
    public void FillCard(bool newStamp) => NotYet.Say();
}
