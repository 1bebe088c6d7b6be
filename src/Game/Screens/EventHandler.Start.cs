/*
 * Fills the handler table once at start, group by group; later groups overwrite slots they share.
 */
namespace Game;

public sealed partial class EventHandler
{
    protected override void OnStart()
    {
        SetPanelHandlers();
        SetScreenHandlers();
        SetRunHandlers();
        SetSettingsHandlers();
        SetMissionAreaHandlers();
        SetInformationHandlers();
        SetDefaultHandlers();
    }
}
