/*
 * Pins down how UserData holds its numbers, flags, long values and statistics, and how it turns
 * them into bytes and back. The first tests cover single values: where flags lie, what unknown
 * keys do, which changes are counted and how limits apply. The later ones fix the byte layout,
 * then feed damaged, shorter, longer and newer saves to fromBytes and applySaveRecord. Two
 * counters link the parts: generationCount rises with changes, and generationCountLoaded tells
 * which state was last loaded or serialized.
 */
namespace Game.Tests;

public sealed class UserValueStoreTests
{
    private readonly UserData data = new();

    [Fact]
    public void Flags_lie_in_the_numbers_of_the_save()
    {
        data.setFlag((SaveFlagId)33, true);
        data.setFlag((SaveFlagId)1, true);
        data.setFlag(SaveFlagId.LAST, true);
        // Each number takes 32 flags. Flag 33 is bit 1 of the second number, which gives 2, and
        // LAST is bit 31 of the tenth, the sign bit, which gives int.MinValue.
        Assert.Equal((2, 2, int.MinValue), (data.getInt(SaveItemId.BooleanFlags1), data.getInt(SaveItemId.BooleanFlags2),
            data.getInt(SaveItemId.BooleanFlags10)));
        data.setFlag((SaveFlagId)33, false);
        Assert.Equal((true, false), (data.getFlag((SaveFlagId)1), data.getFlag((SaveFlagId)33)));
    }

    [Fact]
    public void Unknown_keys_hold_nothing()
    {
        data.setInt(SaveItemId.None, 5);
        data.setInt(SaveItemId.MAX, 5);
        data.setFlag(SaveFlagId.LAST + 1, true);
        data.setFlag(SaveFlagId.None, true);
        data.setLong(SaveStringId.MAX, 5);
        data.setStat(StatId.MAX, 5);
        // Keys below, at and above the valid range are ignored without an exception, and the
        // counter at the end shows that none of these writes was taken as a change.
        Assert.Equal(0, data.addInt((SaveItemId)(-1), 5));
        Assert.Equal((0, 0), (data.getInt(SaveItemId.None), data.getInt(SaveItemId.MAX)));
        Assert.Equal((0, 0), (data.getLong(SaveStringId.MAX), data.getStat(StatId.MAX)));
        Assert.False(data.getFlag(SaveFlagId.LAST + 1));
        Assert.Equal(0, data.generationCount);
    }

    [Fact]
    public void Changes_count_while_they_are_recorded_and_statistics_always()
    {
        data.setFlag(SaveFlagId.TutorialDone, false);
        Assert.Equal(-10, data.addInt(SaveItemId.Coins, -10));
        // Setting a flag to the value it already has counts too, so two calls make 2. Without
        // limits, coins may go below zero.
        Assert.Equal(2, data.generationCount);
        data.recordChanges = false;
        data.setInt(SaveItemId.Coins, 1);
        data.setLong(SaveStringId.Mission_Timer, 1);
        data.setStat(StatId.CountRuns, 1);
        // With recordChanges off, the number and the long value are stored uncounted; only setStat
        // raises the counter, from 2 to 3.
        Assert.Equal(3, data.generationCount);
    }

    [Fact]
    public void The_designers_limits_hold_for_every_change()
    {
        using TestHost host = new();
        // The limits are looked up by the key's number, so the array must reach as far as Coins.
        SaveValueLimitsAsset limits = new() { intLimits = new IntValueLimit[(int)SaveItemId.Coins + 1] };
        limits.intLimits[(int)SaveItemId.Coins] = new() { action = LimitAction.Clamp, minValue = 0, maxValue = 100 };
        new Node("resources").Add<ResLoad>().saveValueLimitsAsset = limits;
        // addInt returns the value after clamping, 100, and not the sum of 150.
        Assert.Equal(100, data.addInt(SaveItemId.Coins, 150));
        data.setInt(SaveItemId.Coins, -1);
        Assert.Equal(0, data.getInt(SaveItemId.Coins));
    }

    [Fact]
    public void The_save_has_these_bytes()
    {
        // Five big-endian counts open the save: 386 numbers (hex 182), 1, 1, 4 long values and 25
        // statistics (hex 19).
        const string Counts = "00000182" + "00000001" + "00000001" + "00000004" + "00000019";
        data.setInt(SaveItemId.Version, 64);
        data.setInt(SaveItemId.DailyLaunchCount, -1);
        data.setLong(SaveStringId.PluginUserId2, 1);
        data.setStat(StatId.StuntsPerformed, 300);
        byte[] bytes = data.serialize(out int version);
        // Numbers, long values and statistics are doubled, with negatives mapped to odd values,
        // and then written in groups of seven bits, lowest first. So 64 becomes 128, or 80 01, -1
        // becomes 01, and 300 becomes 600, or D8 04. Slot 0 is written as well: 1 + 1 + 383 + 1
        // makes the 386 numbers.
        Assert.Equal(Counts + "00" + "8001" + Zeros(383) + "01" + Zeros(4) + Zeros(8) + "00000002" + Zeros(24) + "D804",
            Convert.ToHexString(bytes));
        // Serializing marks the four changes as saved by setting generationCountLoaded to
        // generationCount.
        Assert.Equal((1, 4, 4), (version, data.generationCount, data.generationCountLoaded));
        // An empty save is 20 bytes of counts, then 386 + 4 + 8 + 4 + 25 bytes.
        Assert.Equal(447, new UserData().toBytes().Length);

        static string Zeros(int count) => new('0', 2 * count);
    }

    [Fact]
    public void Everything_comes_back_and_a_byte_more_or_less_changes_nothing()
    {
        Random random = new(1);
        // The random shift yields small and large numbers of both signs, so that different byte
        // lengths occur. Key 0 is left out because it stores nothing.
        for (int i = 1; i < (int)SaveItemId.MAX; i++) data.setInt((SaveItemId)i, (int)random.NextInt64() >> random.Next(32));
        for (int i = 1; i < (int)SaveStringId.MAX; i++) data.setLong((SaveStringId)i, random.NextInt64(long.MinValue, long.MaxValue));
        for (int i = 1; i < (int)StatId.MAX; i++) data.setStat((StatId)i, random.NextInt64());
        byte[] bytes = data.toBytes();
        UserData other = new();
        Assert.False(other.fromBytes([.. bytes, 0], 0));
        Assert.False(other.fromBytes(bytes[..^1], 0));
        // A refused save must leave the object untouched, so the bytes have to be checked before
        // any value is taken over.
        Assert.Equal(new UserData().toBytes(), other.toBytes());
        Assert.True(other.fromBytes(bytes, 0));
        Assert.Equal(bytes, other.toBytes());
    }

    /// <summary>
    /// The rows are no bytes at all, a negative count, counts far beyond the data, and two numbers
    /// announced with only one byte following.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("FFFFFFFF00000000000000000000000000000000")]
    [InlineData("7FFFFFFF7FFFFFFF7FFFFFFF7FFFFFFF7FFFFFFF00")]
    [InlineData("000000020000000000000000000000000000000002")]
    public void Counts_that_the_bytes_cannot_hold_are_refused(string bytes) =>
        Assert.False(data.fromBytes(Convert.FromHexString(bytes), 0));

    [Theory]
    [InlineData(300, 7)]
    [InlineData(400, 1)]
    public void Saves_of_other_versions_give_what_both_know(int ints, int last)
    {
        data.setInt(SaveItemId.DailyLaunchCount, 7);
        // The byte 02 stands for the value 1. DailyLaunchCount lies in slot 385, so 300 numbers do
        // not reach it and its 7 stays, while 400 overwrite it and the surplus is dropped.
        string values = string.Concat(Enumerable.Repeat("02", ints));
        string counts = ints.ToString("X8", CultureInfo.InvariantCulture) + new string('0', 32);
        Assert.True(data.fromBytes(Convert.FromHexString(counts + values), 0));
        Assert.Equal((1, last), (data.getInt(SaveItemId.Version), data.getInt(SaveItemId.DailyLaunchCount)));
    }

    [Fact]
    public void Only_a_newer_save_of_this_format_is_taken()
    {
        using TestHost host = new();
        UserData other = new();
        other.setInt(SaveItemId.Coins, 9);
        byte[] bytes = other.serialize(out _);
        // A record of generation 1 is now no newer than what is loaded, and is passed over. The
        // next one is newer but has format 2, and is passed over too.
        data.generationCountLoaded = 1;
        data.applySaveRecord(1, 1, 1, bytes);
        data.applySaveRecord(2, 1, 5, bytes);
        Assert.Equal((0, 0), (data.getInt(SaveItemId.Coins), data.generationCount));
        data.applySaveRecord(1, 1, 5, bytes);
        Assert.Equal((9, 5, 5), (data.getInt(SaveItemId.Coins), data.generationCount, data.generationCountLoaded));
        // Generation 6 is newer but unreadable. The coins stay, and the counter moves past it to
        // 7, so that the local state counts as unsaved and newer.
        data.applySaveRecord(1, 1, 6, [1, 2, 3]);
        // The server has nothing of use now, and gets what is here.
        Assert.Equal((9, 7, true), (data.getInt(SaveItemId.Coins), data.generationCount, data.HasUnsavedChanges));
    }
}
