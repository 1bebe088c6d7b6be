/*
 * Checks how ByteBuffer grows, when it hands out its own array, and that refused calls leave its
 * content alone.
 */
namespace Game.Tests;

public class ByteBufferTests
{
    [Fact]
    public void A_buffer_that_grew_goes_back_to_its_first_array()
    {
        ByteBuffer buffer = new(4);
        byte[] first = buffer.arr;
        // Six bytes don't fit into four, so a larger array of 12 takes the place of the first.
        buffer.append([1, 2, 3, 4, 5, 6]);
        Assert.Equal((6, 12), (buffer.count, buffer.arr.Length));

        buffer.reset();
        // The arguments are offset and count: from index 1, two bytes, 8 and 7.
        buffer.append([9, 8, 7, 6], 1, 2);
        Assert.Same(first, buffer.arr);
        Assert.Equal([8, 7], buffer.toArray());
    }

    [Fact]
    public void A_full_buffer_gives_its_own_array_and_grows_fourfold_for_a_byte()
    {
        ByteBuffer buffer = new(2);
        buffer.append([1, 2]);
        byte[] full = buffer.toArray();
        // With no room left over there is nothing to cut off, so no copy is made and the caller
        // holds the live array.
        Assert.Same(buffer.arr, full);

        // Only the low byte of 0x103 is kept, 3. Growing moves to a new array, so the one handed
        // out before keeps its two bytes.
        buffer.appendByte(0x103);
        Assert.Equal(12, buffer.arr.Length);
        Assert.Equal([1, 2, 3], buffer.toArray());
        Assert.Equal([1, 2], full);
    }

    [Fact]
    public void Nothing_is_taken_over_that_lies_outside_the_array()
    {
        ByteBuffer buffer = new(8);
        buffer.arr[0] = 7;
        // Bytes written straight into arr count only after advance.
        buffer.advance(1);
        Assert.Equal([7], buffer.toArray());
        // 1 + 8 goes past the 8 places. The count must still be 1 afterwards.
        Assert.ThrowsAny<ArgumentException>(() => buffer.advance(8));
        Assert.ThrowsAny<ArgumentException>(() => buffer.append([1, 2], 1, 2));
        Assert.Equal([7], buffer.toArray());
    }
}
