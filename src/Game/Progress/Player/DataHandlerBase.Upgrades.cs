using System.Buffers.Binary;

namespace Varnel.Base;

public abstract partial class DataHandlerBase
{
    private const int GuidLength = 16;

    /// <summary>
    /// Brings loaded data up to date, step by step; a new player's data is made by the same steps. The answer differs from the saved
    /// version only when a newer game has saved it, or none that could be.
    /// </summary>
    public int initUserData(int savedVersion)
    {
        int current = GetUserDataVersion(), from = Math.Clamp(savedVersion, 0, current);
        if (savedVersion != current)
        {
            userValueStore.recordChanges = false;
            for (int version = from + 1; version <= current; version++) UpgradeUserData(savedVersion, version);
            userValueStore.setInt(SaveItemId.Version, current);
            userValueStore.recordChanges = true;
        }
        BuildGuidString();
        return from;
    }

    protected virtual int GetUserDataVersion() => 1;

    /// <summary>Makes one step; <paramref name="fromVersion"/> is where the upgrade began, 0 for a new player.</summary>
    protected virtual void UpgradeUserData(int fromVersion, int toVersion)
    {
        if (toVersion == 1) UpgradeUserDataToVersion1();
    }

    protected virtual void UpgradeUserDataToVersion1()
    {
        GameLog.Write(this, GameLogLevel.DDatabase, "Update user data to version 1 base");
        if (userValueStore.getLong(SaveStringId.PluginUserId1) == 0)
        {
            Span<byte> id = stackalloc byte[GuidLength];
            Guid.NewGuid().TryWriteBytes(id);
            long first = BinaryPrimitives.ReadInt64BigEndian(id);
            // 0 stands for a player without an id.
            userValueStore.setLong(SaveStringId.PluginUserId1, first == 0 ? 1 : first);
            userValueStore.setLong(SaveStringId.PluginUserId2, BinaryPrimitives.ReadInt64BigEndian(id[sizeof(long)..]));
        }
        LastLogin = PlayerDate;
        userValueStore.setInt(SaveItemId.InstallDate, GetCurrentSeconds());
    }

    /// <summary>The text by which the player is known outside of the game.</summary>
    protected virtual void BuildGuidString()
    {
        Span<byte> id = stackalloc byte[GuidLength];
        BinaryPrimitives.WriteInt64BigEndian(id, userValueStore.getLong(SaveStringId.PluginUserId1));
        BinaryPrimitives.WriteInt64BigEndian(id[sizeof(long)..], userValueStore.getLong(SaveStringId.PluginUserId2));
        bool forDevelopment = Settings.Features.Live() is { officeServerTest: true } or { lanNetworking: true };
        userValueStore.guidString = (forDevelopment ? "-" : "") + new Guid(id);
    }
}
