namespace Game;

/// <summary>What one subscription brings. Nothing in the game gives it yet.</summary>
public struct SubscriberBenefits()
{
    public SaveFlagId requiredSaveValue;
    public Benefit[] subscriberBenefits = [];
}
