/*
 * Converts values that are not filled field by field, such as numbers, texts, vectors, colours and
 * enumerations. Read tries Enumeration before Simple, and takes a null from Simple as the sign to
 * fill an object instead. Whatever does not fit is thrown as a fault at its place in the text, and
 * Write or List catches it, so that reading goes on with the next value.
 */
namespace Engine;

internal abstract partial class ValueReader
{
    /// <summary>A value without fields of its own, or null when the type is none of these.</summary>
    private object? Simple(Doc value, Type type)
    {
        // An enumeration has the type code of its underlying number, so Read has to sort these out
        // beforehand.
        switch (Type.GetTypeCode(type))
        {
            case TypeCode.Boolean: return value.AsBool();
            // The short way for plain integers. Digits such as 1e3 fail this test and go on to
            // Number, which reads them as 1000.
            case TypeCode.Int32
                when int.TryParse(value.Digits, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number):
                return number;
            case TypeCode.String: return value.AsText();
            case TypeCode.Single: return value.AsFloat();
            case TypeCode.Double: return value.AsNumber();
            case TypeCode.Char: return value.AsText() is [char letter] ? letter : throw value.Fault("a single letter is expected here");
            case not TypeCode.Object: return Number(value, type);
        }
        if (type == typeof(Vector2)) return new Vector2(Floats(value, 2));
        if (type == typeof(Vector3)) return new Vector3(Floats(value, 3));
        if (type == typeof(Vector4)) return new Vector4(Floats(value, 4));
        if (type == typeof(Quaternion)) return MathX.FromEuler(new Vector3(Floats(value, 3)));
        if (type == typeof(Matrix4x4)) return Matrix(Floats(value, 16));
        if (type == typeof(Color)) return Color(value);
        if (type == typeof(Color32)) return (Color32)Color(value);
        // The pattern always matches and only names the array; the null is never returned.
        if (type == typeof(Rect)) return Floats(value, 4) is var v ? new Rect(v[0], v[1], v[2], v[3]) : null;
        // The last three numbers are halved: 2, 4, 6 become 1, 2, 3.
        if (type == typeof(Bounds)) return Floats(value, 6) is var v ? new Bounds(new Vector3(v), new Vector3(v.AsSpan(3)) / 2) : null;
        return type == typeof(Curve) ? CurveReader.Read(value) : null;
    }

    private static object Number(Doc value, Type type)
    {
        // A decimal holds the whole range of every integer type exactly, which a double would not.
        if (decimal.TryParse(value.Digits, NumberStyles.Float, CultureInfo.InvariantCulture, out decimal number))
        {
            if (type == typeof(decimal)) return number;
            // ChangeType would round 2.5 to 2 without complaint, so fractions are refused first;
            // 2.0 passes.
            if (number != decimal.Truncate(number)) throw value.Fault("a whole number is expected here");
            // A number out of range, such as 300 for a byte, leaves through the empty catch to the
            // fault below.
            try { return Convert.ChangeType(number, type, CultureInfo.InvariantCulture); }
            catch (OverflowException) { }
        }
        throw value.Fault(value.Digits + " does not fit into this field");
    }

    private static object Enumeration(Doc value, Type type)
    {
        if (value.Kind == DocKind.Number) return Enum.ToObject(type, Number(value, Enum.GetUnderlyingType(type)));
        // A list combines flags: the values 1 and 4 give 5, and an empty list gives 0.
        if (value.Kind == DocKind.Array)
            return Enum.ToObject(type, value.Items.Aggregate(0L,
                (all, flag) => all | Convert.ToInt64(Enumeration(flag, type), CultureInfo.InvariantCulture)));
        string name = value.AsText();
        // Names have to match in case. TryParse also takes digits written as text, whether or not
        // a value is defined for them.
        return Enum.TryParse(type, name, out object? number) ? number : throw UnknownValue(value, name, type);
    }

    private static DocException UnknownValue(Doc at, string name, Type type) =>
        at.Fault(type.Name + " has no value " + name + NearName.Hint(name, Enum.GetNames(type)), ContentCodes.Name);

    internal static float[] Floats(Doc value, int count)
    {
        if (value.Kind != DocKind.Array || value.Items.Count != count)
            throw value.Fault("a list of " + count.ToString(CultureInfo.InvariantCulture) + " numbers is expected here");
        float[] numbers = new float[count];
        for (int i = 0; i < count; i++) numbers[i] = value.Items[i].AsFloat();
        return numbers;
    }

    private static Matrix4x4 Matrix(float[] m)
    {
        Matrix4x4 matrix = default;
        // The numbers go row by row: number 6, counted from zero, lands at [1, 2].
        for (int i = 0; i < m.Length; i++) matrix[i / 4, i % 4] = m[i];
        return matrix;
    }
}
