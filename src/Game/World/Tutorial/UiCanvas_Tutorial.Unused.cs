// Nothing in the game calls these yet.
namespace Game;

public sealed partial class UiCanvas_Tutorial
{
    public void ShowTutorialHand(string trigger)
    {
        TutorialHand.Node.Active = true;
        TutorialHand.SetTrigger(trigger);
        ShowDarken();
    }
}
