namespace Varnel.Database;

public enum DatabaseJobResult : byte
{
    NotDone, Done, DatabaseNotOpen, PrepareFailed, BindValuesFail, ReadValuesFail, ExecuteFail,
    /// <summary>The job itself refuses what it read.</summary>
    CustomCheckFailed,
}
