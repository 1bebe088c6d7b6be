namespace Game;

internal static class TemplateParts
{
    /// <summary>All components of a kind, also those that are switched off.</summary>
    public static List<T> FindAll<T>(this Node template) where T : class
    {
        List<T> found = [];
        template.GetAllBelow(found, inactive: true);
        return found;
    }
}
