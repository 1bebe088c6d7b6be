namespace Game;

public sealed partial class GUIPanels
{
}
