using System.Runtime.CompilerServices;

namespace Varnel.Base;

/// <summary>At most 4 numbers, held by value. Nothing in the game uses it yet.</summary>
public struct List_int_4
{
    private Items items;

    public int Count { get; private set; }

    public int this[int index] { readonly get => items[index]; set => items[index] = value; }

    public void Add(int value) => items[Count++] = value;

    [InlineArray(4)]
    private struct Items
    {
        private int first;
    }
}
