/*
 * The mission side of the display during a run: the places that collected things fly to, and the
 * calls that refresh the bar, the counts and the letters.
 */
namespace Game;

public sealed partial class UiCanvas_GamePlay
{
    // What the runner collects flies to one of these.
    public Image MissionRefillTimedBarIcon = null!;
    /// <summary>
    /// The null! only quiets the compiler: the field is null until something assigns it, so nothing
    /// may read it before.
    /// </summary>
    public Image MissionCollectTargetIcon = null!;
    public UiRect LetterBoxesLayout = null!;

    /// <summary>
    /// The icon may be null.
    /// </summary>
    public void SetupMissionBar(MissionType type, Sprite? icon) => NotYet.Say();
    /// <summary>A value of 0 stands for the energy's own.</summary>
    public void UpdateBarFill(EnergyType type, float current, float max) => NotYet.Say();
    public void UpdateTargetText(int collected, int target) => NotYet.Say();
    public void UpdateStuntPointsText(int done, int target) => NotYet.Say();
    public void UpdateStuntPointsValueAndUi(bool updateUi) => NotYet.Say();
    public void UpdateRefillTimeLeftText(int secondsLeft) => NotYet.Say();
    public void SetupLetters() => NotYet.Say();
    public void UpdateCollectedLetters(string collected) => NotYet.Say();
    public void InitStar() => NotYet.Say();
    public void MissionComplete() => NotYet.Say();
}
