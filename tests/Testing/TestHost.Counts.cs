namespace Testing;

/// <summary>What a program leaves behind shows in these numbers.</summary>
public sealed partial class TestHost
{
    /// <summary>All scene objects, inactive ones too.</summary>
    public static int NodeCount => Scenes.Roots.Sum(Count);
    public static int RoutineCount => RoutineTurns.Current.Running;

    private static int Count(Node node)
    {
        int count = 1;
        for (int i = 0; i < node.ChildCount; i++) count += Count(node.Child(i));
        return count;
    }
}
