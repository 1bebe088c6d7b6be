/*
 * States the flag's value outright, so a group can also switch one off.
 */
namespace Game;

public struct AbTestValue_Flag
{
    public GeneralConfigFlags flag;
    public bool enable;
}
