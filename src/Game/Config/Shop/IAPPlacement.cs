/*
 * Numbers the placements of offers. The explicit numbers agree with the running count:
 * ContinueRun_Autom is 6, so ShopAndContinueRun is 7.
 */
namespace Game;

public enum IAPPlacement
{
    None = 0, ShopOnly, MainMenuLeft, MainMenuRight, ContinueWithAd_Autom, SingleRunBonusCharAd_Autom, ContinueRun_Autom,
    ShopAndContinueRun = 7, MenuBackgroundCharacter, GameStart_Autom, CharactersScrolledThrough, ReturnToMainMenu_Autom,
    MainMenuBottomRight = 12,
}
