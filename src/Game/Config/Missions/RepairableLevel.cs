/*
 * Describes one level of a repair by missions, costs and targets. The initialisers run with new();
 * in a default value the text and both arrays are null.
 */
namespace Game;

public struct RepairableLevel()
{
    public string description = "";
    public int missionsRequired;
    public Structs.Value[] Costs = [];
    public RepairTarget[] LevelActions = [];
}
