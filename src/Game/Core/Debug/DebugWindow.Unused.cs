// Nothing in the game calls these yet.
namespace Game;

public sealed partial class DebugWindow
{
    public void addButton(DebugButton button) => buttons.Add(button);

    /// <summary>Takes the entry away before the next drawing.</summary>
    public void removeButton(DebugButton button) => buttonsToRemove.Add(button);
}
