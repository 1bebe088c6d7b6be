using System.Runtime.CompilerServices;

namespace Varnel.Base;

/// <summary>Compares values of enumerations by their lowest byte. Nothing in the game uses it yet.</summary>
public sealed class ByteEnumComparer<T> : IEqualityComparer<T> where T : unmanaged, Enum
{
    public bool Equals(T x, T y) => GetHashCode(x) == GetHashCode(y);
    public int GetHashCode(T value) => Unsafe.As<T, byte>(ref value);
}
