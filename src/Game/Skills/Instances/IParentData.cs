namespace Varnel.Skills;

/// <summary>Skill data that says where new instances belong.</summary>
public interface IParentData
{
    Node? GetParent();
    void SetParent(Node? parent);
}
