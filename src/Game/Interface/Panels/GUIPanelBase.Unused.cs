// Nothing in the game calls these yet.
namespace Varnel.Base;

public abstract partial class GUIPanelBase
{
    public bool CheckFlag(GUIPanelFlags flag) => (guiPanelFlags & flag) == flag;
}
