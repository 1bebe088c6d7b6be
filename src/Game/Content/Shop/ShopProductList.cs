/*
 * Tells which shop list a test group's replacement item belongs to.
 */
namespace Game;

public enum ShopProductList { SpecialOffers, PossibleFreeItems, ShopItems, Subscriptions }
