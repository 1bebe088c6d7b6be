using System.Runtime.CompilerServices;

namespace Varnel.Base;

/// <summary>Compares values of enumerations by their lowest two bytes. Nothing in the game uses it yet.</summary>
public sealed class ShortEnumComparer<T> : IEqualityComparer<T> where T : unmanaged, Enum
{
    public bool Equals(T x, T y) => GetHashCode(x) == GetHashCode(y);
    public int GetHashCode(T value) => Unsafe.SizeOf<T>() == 1 ? Unsafe.As<T, byte>(ref value) : Unsafe.As<T, short>(ref value);
}
