namespace Game;

/// <summary>Each value is the name of the template that lays the offer out.</summary>
public enum OfferLayoutType : byte
{
    OfferLayout_Default = 0, OfferLayout_DisableAds, OfferLayout_CharacterBundle, OfferLayout_SuperHeroes, OfferLayout_KeepRunning,
    OfferLayout_Subscription_v1 = 5, OfferLayout_Subscription_v2, OfferLayout_Subscription_v3, OfferLayout_Subscription_v4,
    OfferLayout_Subscription_v5 = 9, OfferLayout_Subscription_v1_ACB,
}
