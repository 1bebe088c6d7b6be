namespace Game;

/// <summary>A friend of the player on another network.</summary>
public sealed record ResolvedAccount(string someAccountId, string name, string imageUrl)
{
    public Sprite? icon { get; set; }

    public override string ToString() => someAccountId + " " + name;

    // Nothing in the game calls this yet.

    /// <summary>Where the friend's picture is kept. The id comes from outside: it chooses a name, never a folder.</summary>
    public string iconPath => Path.Combine(App.DataFolder, Uri.EscapeDataString(someAccountId) + ".png");
}
