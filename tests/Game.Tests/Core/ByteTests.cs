/*
 * Checks moving bytes to the front of an array, and the search for the number whose hash matches a
 * login puzzle.
 */
using System.Security.Cryptography;
using System.Text;

namespace Game.Tests;

public sealed class ByteTests
{
    [Theory]
    [InlineData(2, 3, new byte[] { 3, 4, 5, 0, 0, 6 })]
    [InlineData(4, 2, new byte[] { 5, 6, 3, 4, 0, 0 })]
    [InlineData(0, 6, new byte[] { 1, 2, 3, 4, 5, 6 })]
    public void Bytes_that_have_moved_leave_zeros(int from, int count, byte[] expected)
    {
        byte[] bytes = [1, 2, 3, 4, 5, 6];
        // From 2, three bytes: 3, 4, 5 go to the front, and the places they left, 3 and 4, become
        // 0. Index 2 already holds the moved 5, and the 6 was never touched.
        ByteOrderUtil.shiftDown(ref bytes, from, count);
        Assert.Equal(expected, bytes);
    }

    /// <summary>
    /// The hashed text is the solver's two strings and then the number, 123. A limit of 123 still
    /// tries it; 122 ends in 0.
    /// </summary>
    [Theory]
    [InlineData(60000, 123)]
    [InlineData(123, 123)]
    [InlineData(122, 0)]
    [InlineData(0, 0)]
    public void The_login_puzzle_is_solved_within_its_limit(int limit, int answer) =>
        Assert.Equal(answer, Solve(Convert.ToBase64String(SHA512.HashData(Encoding.ASCII.GetBytes("abc7_123"))), limit));

    /// <summary>
    /// YWJj is proper Base64 but gives three bytes, where a SHA-512 hash has 64. The limit is so
    /// high that a full search would take very long.
    /// </summary>
    [Theory]
    [InlineData("%%")]
    [InlineData("")]
    [InlineData("YWJj")]
    public void A_puzzle_that_makes_no_sense_has_no_answer(string puzzle) => Assert.Equal(0, Solve(puzzle, int.MaxValue));

    /// <summary>
    /// Poll must be false before Start and true right after it, with no frame in between.
    /// </summary>
    private static int Solve(string puzzle, int limit)
    {
        using TestHost host = new();
        LoginPuzzleSolver solver = new("abc", "7_", puzzle, limit);
        Assert.False(solver.Poll());
        solver.Start();
        Assert.True(solver.Poll());
        return solver.iters;
    }
}
