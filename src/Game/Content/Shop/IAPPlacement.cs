/*
 * Names the places and moments at which a purchase is offered. The values are plain numbers, not
 * bits, so a pair needs a value of its own, as ShopAndContinueRun has.
 */
namespace Game;

public enum IAPPlacement
{
    None = 0,
    ShopOnly = 1,
    MainMenuLeft = 2,
    MainMenuRight = 3,
    ContinueWithAd_Autom = 4,
    SingleRunBonusCharAd_Autom = 5,
    ContinueRun_Autom = 6,
    ShopAndContinueRun = 7,
    MenuBackgroundCharacter = 8,
    GameStart_Autom = 9,
    CharactersScrolledThrough = 10,
    ReturnToMainMenu_Autom = 11,
    MainMenuBottomRight = 12,
}
