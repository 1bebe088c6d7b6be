/*
 * Keeps a node and a level for one activation, and offers the node through IInstanceData.
 */
namespace Varnel.Skills;

public class GameSkillData(SkillGroupActivation skillGroupActivation, byte skillIndex)
    : SkillData(skillGroupActivation, skillIndex), IInstanceData
{
    public Node? Instance { get; set; }
    public int Level { get; set; }

    public Node? GetInstance() => Instance;
    /// <summary>
    /// Replacing the node doesn't destroy the old one.
    /// </summary>
    public void SetInstance(Node? instance) => Instance = instance;
}
