namespace Engine;

/// <summary>Lists for one call's use; nested calls get others. Main thread only.</summary>
internal static class ListPool<T>
{
    private static readonly Stack<List<T>> Free = new();

    public static List<T> Rent() => Free.TryPop(out List<T>? list) ? list : new List<T>(32);

    public static void Return(List<T> list)
    {
        list.Clear();
        Free.Push(list);
    }
}
