/*
 * Builds a compiled getter and setter for one member of a component class, which carry its value
 * as a Vector4 whatever its type. Of finds the member through StoredClass, accepts enums and the
 * types in Forms, and keeps the result under class and name. The constructor joins the type's two
 * conversions from Forms with the access to the member.
 */
using System.Collections.Concurrent;
using System.Linq.Expressions;

namespace Engine;

/// <summary>Reads and writes a stored number, switch, vector or colour of a component as four numbers, without boxing.</summary>
internal sealed class ValueAccess
{
    /// <summary>
    /// Kept as expressions, not delegates, so that the constructor can build them into its own.
    /// Unused numbers are 0; an int is cut off, so 2.9 is written as 2.
    /// </summary>
    private static readonly Dictionary<Type, (LambdaExpression Pack, LambdaExpression Unpack)> Forms = new()
    {
        [typeof(float)] = Form(x => new Vector4(x, 0, 0, 0), v => v.X),
        [typeof(int)] = Form(x => new Vector4(x, 0, 0, 0), v => (int)v.X),
        [typeof(bool)] = Form(x => new Vector4(x ? 1 : 0, 0, 0, 0), v => v.X != 0),
        [typeof(Vector2)] = Form(x => new Vector4(x, 0, 0), v => new Vector2(v.X, v.Y)),
        [typeof(Vector3)] = Form(x => new Vector4(x, 0), v => new Vector3(v.X, v.Y, v.Z)),
        [typeof(Vector4)] = Form(x => x, v => v),
        [typeof(Color)] = Form(x => x.ToVector(), v => Color.From(v)),
    };

    /// <summary>
    /// Misses are kept as null too, so a wrong name is looked up once and not in each frame.
    /// </summary>
    private static readonly ConcurrentDictionary<(Type, string), ValueAccess?> Known = new();

    private ValueAccess(StoredMember member)
    {
        // An enum borrows the form of int; Set converts the number back to the enum.
        Type form = member.Type.IsEnum ? typeof(int) : member.Type;
        (LambdaExpression pack, LambdaExpression unpack) = Forms[form];
        ParameterExpression component = Expression.Parameter(typeof(Component)), value = Expression.Parameter(typeof(Vector4));
        // The cast is to the class that declares the member, so inherited members work too, and a
        // component of another class throws.
        MemberExpression place = Expression.MakeMemberAccess(Expression.Convert(component, member.Member.DeclaringType!), member.Member);
        Get = Expression.Lambda<Func<Component, Vector4>>(
            Expression.Invoke(pack, Expression.Convert(place, form)), component).Compile();
        Set = Expression.Lambda<Action<Component, Vector4>>(
            Expression.Assign(place, Expression.Convert(Expression.Invoke(unpack, value), member.Type)), component, value).Compile();
        IsStepped = form == typeof(int) || form == typeof(bool);
    }

    public Func<Component, Vector4> Get { get; }
    public Action<Component, Vector4> Set { get; }

    /// <summary>The value jumps from key to key.</summary>
    public bool IsStepped { get; }

    /// <summary>None for a field that is missing or of a type that clips cannot write.</summary>
    public static ValueAccess? Of(Type component, string field) => Known.GetOrAdd((component, field), static key =>
        StoredClass.Of(key.Item1).Member(key.Item2) is { } member && (member.Type.IsEnum || Forms.ContainsKey(member.Type))
            ? new ValueAccess(member) : null);

    /// <summary>
    /// T is inferred from what unpack returns and then types x in pack, so that result must match
    /// the key in Forms.
    /// </summary>
    private static (LambdaExpression, LambdaExpression) Form<T>(Expression<Func<T, Vector4>> pack, Expression<Func<Vector4, T>> unpack) =>
        (pack, unpack);
}
