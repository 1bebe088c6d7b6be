/*
 * Holds an opacity and a touch switch for a branch of nodes; a new value, or starting or stopping,
 * calls Canvas.TouchAbove.
 */
namespace Engine;

/// <summary>Alpha and touches for all below.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha { get; set { if (Replace(ref field, value)) Canvas.TouchAbove(Node); } } = 1;
    public bool TakesTouches { get; set { if (Replace(ref field, value)) Canvas.TouchAbove(Node); } } = true;

    private protected override void RunningChanged(bool running) => Canvas.TouchAbove(Node);
}
