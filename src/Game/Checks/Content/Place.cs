namespace Game;

/// <summary>Names places in data assets for the messages of rules.</summary>
internal static class Place
{
    /// <summary>"Missions[3].MissionGoal".</summary>
    public static string Of(string list, int index, string field = "") =>
        list + "[" + index.ToString(CultureInfo.InvariantCulture) + "]" + (field.Length > 0 ? "." + field : "");
}
