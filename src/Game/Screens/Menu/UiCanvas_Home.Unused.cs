// Nothing in the game calls these yet.
namespace Game;

public sealed partial class UiCanvas_Home
{
    public void UpdateEnergyText()
    {
        int energy = Data.GetEnergyAmount();
        energyText.Text = NumberText.Of(energy, Data.MaxEnergy);
        MissionButton.Enabled = energy > 0;
    }

    /// <summary>
    /// The timer is hidden once energy reaches the maximum: with 4 of 5 it shows, with 5 it does
    /// not.
    /// </summary>
    public void UpdateEnergyTimerText() => energyTimerText.Node.Active = Data.GetEnergyAmount() < Data.MaxEnergy;
}
