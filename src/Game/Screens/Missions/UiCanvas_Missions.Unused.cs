// Nothing in the game calls these yet.
namespace Game;

public sealed partial class UiCanvas_Missions
{
    // These have no effect. A template's buttons may name them.
    public void SkipBriefingAppear() { }
    public void CloseButtonClicked() { }
    public void MissionMenuClicked_Testing() { }
    public void MissionClicked_Testing(string mission) { }
}
