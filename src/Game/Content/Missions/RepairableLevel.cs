/*
 * Describes one repair level. Create it with new RepairableLevel(), since default skips the
 * initializers and leaves both arrays null.
 */
namespace Game;

public struct RepairableLevel()
{
    public TextId description;
    public int missionsRequired;
    public Structs.Value[] Costs = [];
    public RepairTarget[] LevelActions = [];
}
