namespace Varnel.Skills;

/// <summary>Skill data with an object in the world.</summary>
public interface IInstanceData
{
    Node? GetInstance();
    void SetInstance(Node? instance);
}
