/*
 * Checks the edges of two growing containers and of the helpers that pack small numbers into
 * larger ones. The container tests fix what happens to freed slots and to indexes out of range.
 * The packing tests compare with known numbers and then unpack them again.
 */
namespace Game.Tests;

public class ContainerTests
{
    [Fact]
    public void A_removed_key_leaves_its_slot_to_the_next()
    {
        ShortDict<string> dict = new(2);
        dict.Add(5, "first");
        dict.Add(5, "second");
        dict.Add(7, "other");
        // A key may be added twice, and Get finds the earlier entry. The third entry exceeds the
        // capacity of 2, which grows to 4.
        Assert.Equal(("first", 3, 4), (dict.Get(5), dict.Count, dict.Capacity));

        Assert.Equal(0, dict.Remove(5, 0));
        Assert.Equal("second", dict.Get(5));
        // Removing clears the slot to key 0 and a null item but does not move the others, so Count
        // stays 3 and ContainsKey(0) is true afterwards.
        Assert.Equal((3, (short)0, null, null), (dict.Count, dict.KeyAt(0), dict.ItemAt(0), dict.Get(0)));
        Assert.Equal((true, false, -1), (dict.ContainsKey(0), dict.ContainsKey(9), dict.Remove(9, 0)));

        dict.AddToFreeSlot(9, "reused");
        dict.AddToFreeSlot(10, "appended");
        // Key 9 takes the freed slot 0; with no free slot left, key 10 goes to index 3 and Count
        // rises to 4.
        Assert.Equal(("reused", "appended", 4), (dict.ItemAt(0), dict.ItemAt(3), dict.Count));
        Assert.Equal((0, null), (dict.KeyAt(4), dict.ItemAt(-1)));
    }

    [Fact]
    public void An_array_grows_to_the_index_asked_for()
    {
        GrowArray<string> array = new(3) { [12] = "far" };
        // Writing to a negative index is ignored, and reading out of range gives null instead of
        // throwing.
        array[-1] = "nowhere";
        Assert.Equal(("far", null, null, null), (array[12], array[11], array[-1], array[24]));
    }

    /// <summary>
    /// The packed value is high * 256 + low: -1 * 256 + 255 = -1, and 8388607 * 256 + 7 is
    /// int.MaxValue - 248.
    /// </summary>
    [Theory]
    [InlineData(-1, 255, -1)]
    [InlineData(BytePacking.Int24Max, 7, int.MaxValue - 248)]
    [InlineData(BytePacking.Int24Min, 0, int.MinValue)]
    public void A_number_above_a_byte_comes_back(int high, byte low, int packed)
    {
        Assert.Equal(packed, BytePacking.packIntByte(high, low));
        BytePacking.unpackIntByte(packed, out int unpackedHigh, out byte unpackedLow);
        Assert.Equal((high, low), (unpackedHigh, unpackedLow));
    }

    [Fact]
    public void Bytes_are_packed_from_the_lowest_up()
    {
        // 1 + 2 * 256 + 3 * 65536 + 4 * 16777216 = 67305985.
        Assert.Equal(67305985u, BytePacking.packUInt32(1, 2, 3, 4));
        BytePacking.unpackUInt32(67305985, out byte b0, out byte b1, out byte b2, out byte b3);
        Assert.Equal((1, 2, 3, 4), (b0, b1, b2, b3));
        Assert.Equal(1, BytePacking.unpackInt16(BytePacking.packInt16(1, 0xFF), out byte high));
        Assert.Equal(0xFF, high);
    }
}
