namespace Game;

public struct SubscriberBenefits()
{
    public SaveFlagId requiredSaveValue;
    public Benefit[] subscriberBenefits = [];
}
