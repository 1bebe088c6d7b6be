namespace Varnel.Database;

/// <summary>The game's database. The start of the program runs <see cref="load1"/> and <see cref="load2"/> one after the other.</summary>
public sealed partial class Database : DatabaseBase
{
    public static Database? instance { get; private set; }

    protected override void onCreated() => instance = this;
    protected override void onDatabaseClosed() { }
}
