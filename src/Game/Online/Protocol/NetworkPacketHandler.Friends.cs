using System.Text;

namespace Game;

/// <summary>This part asks the server which of its users the player's friends on other networks are.</summary>
public abstract partial class NetworkPacketHandler
{
    private const float AtOnce = 0.00001f, SecondsAfterFailure = 1;

    private readonly Dictionary<string, long> dictFacebookIdToDatabaseId = [];
    private ResolveSomeIdPacket? waitSomeIdResolve;
    private float someIdResolveCooldown;
    private int countSomeIdResolveRateLimits;
    private bool wantToGetFriendHighscores;

    public List<ResolvedAccount> listFacebookFriends { get; } = [];
    public Dictionary<string, ResolvedAccount> dictSomeIdToFacebookFriend { get; } = [];
    protected Dictionary<long, string> dictDatabaseIdToFacebookId { get; } = [];

    /// <summary>Answers 0 for an account that the server has not told of.</summary>
    public long getDatabaseIdOfSomeAccout(SomeNetwork network, string id) =>
        network == SomeNetwork.Facebook ? dictFacebookIdToDatabaseId.GetValueOrDefault(id) : 0;

    public bool isSomeAccountResolved(SomeNetwork network, string id) =>
        network == SomeNetwork.Facebook && dictFacebookIdToDatabaseId.ContainsKey(id);

    /// <summary>Sends one request at a time; of more ids than a packet can hold it takes the first ones.</summary>
    public void resolveSomeIds(SomeNetwork network, IReadOnlyList<string> ids)
    {
        if (waitSomeIdResolve is not null) return;
        SomeIdRef[] accounts = new SomeIdRef[Math.Min(ids.Count, sbyte.MaxValue)];
        List<byte> someIds = [];
        for (int i = 0; i < accounts.Length; i++)
        {
            byte[] id = Encoding.UTF8.GetBytes(ids[i]);
            int length = Math.Min(id.Length, sbyte.MaxValue);
            accounts[i] = new SomeIdRef { offsetSomeId = (short)someIds.Count, someIdLen = (sbyte)length };
            someIds.AddRange(id.AsSpan(0, length));
        }
        waitSomeIdResolve = new ResolveSomeIdPacket { someNetwork = network, accounts = accounts, someIds = [.. someIds] };
        someIdResolveCooldown = AtOnce;
        updateSomeIdResolve();
    }

    /// <summary>The server has answered, or refuses for now: then the same request follows later.</summary>
    internal void SomeIdsResolved(ResolveSomeIdPacket reply)
    {
        if (reply.status == RequestStatus.RateLimited)
        {
            countSomeIdResolveRateLimits++;
            someIdResolveCooldown = countSomeIdResolveRateLimits * 0.5f + 0.1f;
            return;
        }
        EndSomeIdResolve();
        if (reply is not { status: RequestStatus.Ok, someNetwork: SomeNetwork.Facebook }) return;
        foreach (SomeIdRef account in reply.accounts)
        {
            (int start, int length) = (account.offsetSomeId, account.someIdLen);
            if (start < 0 || length < 0 || start + length > reply.someIds.Length) return;
            string id = Encoding.UTF8.GetString(reply.someIds, start, length);
            dictFacebookIdToDatabaseId[id] = account.userId;
            dictDatabaseIdToFacebookId[account.userId] = id;
        }
    }

    /// <summary>Asks for the list that had to wait until the server knew the friends.</summary>
    internal void SendWaitingHighscores()
    {
        // A refused lookup is still to come.
        if (!wantToGetFriendHighscores || waitSomeIdResolve is not null) return;
        wantToGetFriendHighscores = false;
        sendGetHighscores(friendsOnly: true, resolveFirst: false);
    }

    private bool ResolveFriends()
    {
        string[] unknown = [.. listFacebookFriends.Select(friend => friend.someAccountId)
            .Where(id => !isSomeAccountResolved(SomeNetwork.Facebook, id))];
        if (unknown.Length == 0) return false;
        resolveSomeIds(SomeNetwork.Facebook, unknown);
        return wantToGetFriendHighscores = true;
    }

    /// <summary>In each frame: sends the request when its time has come.</summary>
    private void updateSomeIdResolve()
    {
        if (someIdResolveCooldown <= 0) return;
        someIdResolveCooldown -= MainBase.unscaledDeltaTime;
        if (someIdResolveCooldown <= 0 && waitSomeIdResolve is not null && !send(waitSomeIdResolve))
            someIdResolveCooldown = SecondsAfterFailure;
    }

    private void EndSomeIdResolve()
    {
        waitSomeIdResolve = null;
        countSomeIdResolveRateLimits = 0;
        someIdResolveCooldown = 0;
    }
}
