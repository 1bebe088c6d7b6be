// Nothing in the game calls these yet.
namespace Game;

public sealed partial class MissionFixes
{
    /// <summary>Has no effect: the pieces' clips bring their sounds along.</summary>
    public void PlayRepairEffectAudio(RepairEffect effect) { }
}
