/*
 * Lets skills reach the node in another skill's data without knowing its class.
 */
namespace Varnel.Skills;

public interface IInstanceData
{
        Node? GetInstance();
        void SetInstance(Node? instance);
}
