/*
 * Numbers the kinds of jobs; names without a number count on from the one before, so CreateAccount
 * is 12.
 */
namespace Varnel.Database;

/// <summary>Kinds of jobs.</summary>
public enum DatabaseJobId : short
{
    None = 0, WriteDummy, ReadInt, ReadString, Reserved4, Reserved5, Reserved6, Reserved7, Reserved8, Reserved9, Reserved10,
    ReadAccounts = 11, CreateAccount, UpdateAccount, ReadClientConfig, CreateClientConfig, UpdateClientConfig,
    ReadKeyValue = 17, CreateKeyValue, UpdateKeyValue,
    /// <summary>
    /// 20 to 22 are unassigned.
    /// </summary>
    ReadSaveData = 23, UpdateSaveData,
}
