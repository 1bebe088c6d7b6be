/*
 * Takes the spin and the checks around it on the wheel's panel.
 */
namespace Game;

public sealed partial class UiCanvas_WheelOfFortune : GUIPanel
{
    /// <summary>
    /// Two ints, told apart only by position.
    /// </summary>
    public static object?[] GetArgs(int first, int second) => [first, second];

    public void SpinWheelButtonClicked() => NotYet.Say();
    public void CheckSpinAvailability() => NotYet.Say();
    public void RewardPopupClosed() => NotYet.Say();
    public void SetWheelSizeByAspectRatio() => NotYet.Say();
}
