namespace Game;

/// <summary>Each value is the name of the template that lays the offer out.</summary>
public enum OfferLayoutType : byte
{
    OfferLayout_Default = 0,
    OfferLayout_DisableAds = 1,
    OfferLayout_CharacterBundle = 2,
    OfferLayout_SuperHeroes = 3,
    OfferLayout_KeepRunning = 4,
    OfferLayout_Subscription_v1 = 5,
    OfferLayout_Subscription_v2 = 6,
    OfferLayout_Subscription_v3 = 7,
    OfferLayout_Subscription_v4 = 8,
    OfferLayout_Subscription_v5 = 9,
    OfferLayout_Subscription_v1_ACB = 10,
}
