using System.Runtime.CompilerServices;

namespace Varnel.Base;

/// <summary>At most 16 numbers, held by value. Nothing in the game uses it yet.</summary>
public struct List_int_16
{
    private Items items;

    public int Count { get; private set; }

    public int this[int index] { readonly get => items[index]; set => items[index] = value; }

    public void Add(int value) => items[Count++] = value;

    [InlineArray(16)]
    private struct Items
    {
        private int first;
    }
}
