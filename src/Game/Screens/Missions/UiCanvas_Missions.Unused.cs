// Nothing in the game calls these yet.
namespace Game;

public sealed partial class UiCanvas_Missions
{
    // Buttons of the template may call these; they mean nothing.
    public void SkipBriefingAppear() { }
    public void CloseButtonClicked() { }
    public void MissionMenuClicked_Testing() { }
    public void MissionClicked_Testing(string mission) { }
}
