/*
 * Checks what the game asks of a server and what it does with the answers, with a ScriptedPeer on
 * the other side. The constructor connects and waits until the peer has its client, so each test
 * starts with an open connection. Until waits for something to happen, while Host.Run lets a given
 * number of seconds pass in the game, which matters for repeats and timeouts. The last tests call
 * functions for packed texts, rewards and countries directly.
 */
namespace Game.Tests;

/// <summary>What the game can ask the server for once the player is logged in.</summary>
public sealed class RequestTests : IDisposable
{
    private readonly ScriptedPeer peer = new();
    private readonly NetworkHost game;

    public RequestTests()
    {
        game = new NetworkHost(peer);
        game.Connect(peer);
        game.Until(() => peer.Clients == 1);
    }

    private PacketHandler Handler => game.Handler;

    public void Dispose()
    {
        game.Dispose();
        peer.Dispose();
    }

    /// <summary>
    /// Waits for at least this many packets and then insists on the exact number, so a request sent
    /// twice fails as well.
    /// </summary>
    private List<T> Sent<T>(int count) where T : NetworkPacket, new()
    {
        game.Until(() => peer.Received<T>().Count >= count);
        Assert.Equal(count, peer.Received<T>().Count);
        return peer.Received<T>();
    }

    [Fact]
    public void Friends_are_looked_up_before_their_scores()
    {
        int refusals = 2;
        peer.On((ResolveSomeIdPacket asked) =>
        {
            // Compared before it is lowered: 2 and 1 refuse, 0 lets the third request through.
            asked.status = refusals-- > 0 ? RequestStatus.RateLimited : RequestStatus.Ok;
            // Ids follow the position in the request: 2000, 2001, 2002.
            for (int i = 0; i < asked.accounts.Length; i++) asked.accounts[i].userId = 2000 + i;
            return [asked];
        });
        string[] friends = ["anna", "björn", new('x', 200)];
        Handler.listFacebookFriends.AddRange(friends.Select(name => new ResolvedAccount(name, name, "")));
        Assert.True(Handler.sendGetHighscores(friendsOnly: true, resolveFirst: true));
        // While one request waits for its answer there is no other.
        Handler.resolveSomeIds(SomeNetwork.Facebook, ["other"]);
        // Still one, although a second lookup was asked for.
        Sent<ResolveSomeIdPacket>(1);
        // Refused, it is sent again after 0.6 seconds and then after 1.1.
        game.Until(() => refusals == 1);
        // The count falls while the peer is still making its answer; this frame gives the game a
        // turn before time is measured.
        game.Host.Frame();
        // After 0.5 seconds it is too early, and 0.2 more pass the limit of 0.6.
        game.Host.Run(0.5f, 0.1f);
        Assert.Single(peer.Received<ResolveSomeIdPacket>());
        game.Host.Run(0.2f, 0.1f);
        Sent<ResolveSomeIdPacket>(2);
        game.Until(() => refusals == 0);
        game.Host.Frame();
        game.Host.Run(1.2f, 0.1f);
        ResolveSomeIdPacket last = Sent<ResolveSomeIdPacket>(3)[2];
        // Offsets and lengths count UTF-8 bytes: "anna" has 4, "björn" 6, and the 200 letters are
        // cut to 127, the most that a signed byte holds.
        Assert.Equal([(0, 4), (4, 6), (10, 127)], last.accounts.Select(account => ((int)account.offsetSomeId, (int)account.someIdLen)));

        // The longest id has come back short, and so stays unknown.
        GetHighscoresPacket scores = Assert.Single(Sent<GetHighscoresPacket>(1));
        Assert.Equal([2000, 2001, 0], scores.highscores.Select(row => row.userId));
        Assert.True(Handler.isSomeAccountResolved(SomeNetwork.Facebook, "björn"));
        Assert.False(Handler.isSomeAccountResolved(SomeNetwork.GooglePlay, "björn"));
        Assert.Null(Handler.getFriend(2001, SomeNetwork.Facebook));
        // The id alone was not enough to find the friend; the entry by name has to be there too.
        Handler.dictSomeIdToFacebookFriend["björn"] = Handler.listFacebookFriends[1];
        Assert.Equal("björn", Handler.getFriend(2001, SomeNetwork.Facebook)?.name);
    }

    /// <summary>
    /// The ids stand in "abcd". The first three cases start before it, have a negative length, or
    /// end at 2 + 3 = 5, behind its 4 bytes. The last ends exactly at 4 and gives "bcd".
    /// </summary>
    [Theory]
    [InlineData(-1, 2, 1)]
    [InlineData(1, -1, 1)]
    [InlineData(2, 3, 1)]
    [InlineData(1, 3, 2)]
    public void Ids_outside_of_an_answer_end_the_reading(short offset, sbyte length, int known)
    {
        peer.Send(new ResolveSomeIdPacket
        {
            someNetwork = SomeNetwork.Facebook, status = RequestStatus.Ok, someIds = "abcd"u8.ToArray(),
            accounts = [new() { userId = 20, someIdLen = 1 }, new() { userId = 21, offsetSomeId = offset, someIdLen = length }],
        });
        // Both accounts came in one packet, and the good one in front counts in all cases.
        game.Until(() => Handler.isSomeAccountResolved(SomeNetwork.Facebook, "a"));
        // An account that is not known has the id 0.
        Assert.Equal(known == 2 ? 21 : 0, Handler.getDatabaseIdOfSomeAccout(SomeNetwork.Facebook, "bcd"));
    }

    [Fact]
    public void A_login_with_another_network_is_tried_once()
    {
        peer.On((SomeLoginPacket asked) => [new SomeLoginPacket { statusCode = 3, token = asked.token }]);
        SomeLoginPacket? answer = null;
        Assert.True(Handler.sendSomeLogin(SomeNetwork.GooglePlay, "token", reply => answer = reply));
        // The first request still waits for its answer, so this one is refused.
        Assert.False(Handler.sendSomeLogin(SomeNetwork.GooglePlay, "token", _ => { }));
        game.Until(() => answer is not null);
        Assert.Equal(("token", 3), (System.Text.Encoding.ASCII.GetString(answer!.token), answer.statusCode));
        // The test gives no password; the game has made one of 20 characters itself.
        Assert.Equal(20, peer.Received<SomeLoginPacket>()[0].newPass.Length);
    }

    [Fact]
    public void Each_ping_is_told_its_own_answer()
    {
        List<long> answered = [];
        foreach (long ping in (long[])[1, 2, 3]) Handler.sendPing(ping, answered.Add, atLeastOneSecond: false);
        // Nobody asked for 9, so it is passed over. The others are reported in the order of the
        // answers, not of the questions.
        peer.Send([.. new long[] { 9, 2, 1, 3 }.Select(static ticks => new PongPacket { ticks = ticks })]);
        game.Until(() => answered.Count == 3);
        Assert.Equal([2, 1, 3], answered);
    }

    [Fact]
    public void A_promo_code_without_an_answer_ends_the_connection_and_the_waiting()
    {
        Assert.True(Handler.tryClaimPromoCode("CODE"));
        Assert.False(Handler.tryClaimPromoCode("CODE"));
        // Nine seconds without an answer are still borne; after eleven the connection is gone.
        game.Host.Run(9, 1);
        Assert.True(Handler.encrypted);
        game.Host.Run(2, 1);
        Assert.False(Handler.encrypted);
        Assert.False(Handler.canTryToClaimPromoCode);
        game.Until(() => Handler.encrypted);
        // Set by hand, because this peer sends no save after the new connection.
        Handler.saveReceived = true;
        Assert.True(Handler.canTryToClaimPromoCode);
    }

    [Fact]
    public void The_answer_to_a_deletion_ends_all_networking()
    {
        // An answer to another type of request must not end anything. The country sent behind it
        // shows when the game has got past it.
        peer.Send(new GdprRequestPacket { requestType = 2, responseStatus = 1 }, new InfoValuePacket
        {
            infoType = InfoType.GeoIPLookup, values = StringPacker.packString("DE"),
        });
        game.Until(() => Handler.isoCountryCode == "DE");
        Assert.True(Handler.encrypted);
        peer.Send(new GdprRequestPacket { requestType = 1, responseStatus = 2 });
        game.Until(() => !Handler.Node.Active);
        game.Wait(() => peer.Clients == 0);
        // Twenty seconds are given for a new attempt, yet the number of connections stays at 1.
        game.Host.Run(20, 1);
        Assert.Equal((1, false), (peer.Connections, game.Client.connected));
    }

    /// <summary>
    /// Each character takes one byte, the first the lowest: D is 44 and E is 45, which gives
    /// 0x4544. Eight fit into the number and the rest is cut off; reading ends at the first zero
    /// byte.
    /// </summary>
    [Theory]
    [InlineData("DE", 0x4544, "DE")]
    [InlineData("ABCDEFGHIJ", 0x4847464544434241, "ABCDEFGH")]
    [InlineData("", 0, "")]
    [InlineData("E\0D", 0x440045, "E")]
    public void Short_texts_travel_as_numbers(string text, long number, string back)
    {
        Assert.Equal(number, StringPacker.packString(text));
        Assert.Equal(back, StringPacker.unpackString(number));
    }

    /// <summary>
    /// Names match in any case, and empty parts between commas or equals signs are skipped. For the
    /// same reward the last readable entry wins: 500, then 1, then 7, while "x", "1=2" and a
    /// missing value are passed over. As resetProgress has no value in the second text, that list
    /// is not destructive.
    /// </summary>
    [Theory]
    [InlineData("coins=500,,resetProgress=1,diamonds==2.5", "Coins 500, ResetProgress 1, Diamonds 2.5", true)]
    [InlineData("Coins=500, coins=1,coins=x,coins=1=2,resetProgress=,coins= 7 ", "Coins 7", false)]
    [InlineData("", "", false)]
    public void Rewards_are_read_from_their_text(string text, string rewards, bool destructive)
    {
        PromoRewardList list = PromoRewardList.parseRewardList(text, 3);
        Assert.Equal(rewards, string.Join(", ", list.listRewards.Select(reward =>
            reward.rewardType + " " + reward.rewardValue.ToString(CultureInfo.InvariantCulture))));
        Assert.Equal((destructive, 3), (list.containsDestructiveRewards, list.claimsAvailable));
    }

    /// <summary>
    /// The comparison is exact, so small letters fail. An empty code counts as belonging, but null
    /// does not.
    /// </summary>
    [Theory]
    [InlineData("DE", true)]
    [InlineData("YT", true)]
    [InlineData("JE", true)]
    [InlineData("", true)]
    [InlineData("de", false)]
    [InlineData("CH", false)]
    [InlineData("DE AD", false)]
    [InlineData(null, false)]
    public void Countries_of_the_union(string? code, bool belongs) =>
        Assert.Equal(belongs, NetworkPacketHandler.IsEuropeanUnionCountry(code));
}
