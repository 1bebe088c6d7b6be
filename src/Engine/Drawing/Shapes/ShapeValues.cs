namespace Engine;

/// <summary>Vectors and lists of points as shapes write them.</summary>
internal static class ShapeValues
{
    public static (float, float) Pair(Doc value)
    {
        Vector2 pair = Vector2(value);
        return (pair.X, pair.Y);
    }

    public static Vector2 Vector2(Doc value)
    {
        Expect(value, 2);
        return new Vector2(value.Items[0].AsFloat(), value.Items[1].AsFloat());
    }

    public static Vector3 Vector(Doc value)
    {
        Expect(value, 3);
        return new Vector3(value.Items[0].AsFloat(), value.Items[1].AsFloat(), value.Items[2].AsFloat());
    }

    public static Vector4 Vector4(Doc value)
    {
        Expect(value, 4);
        return new Vector4(value.Items[0].AsFloat(), value.Items[1].AsFloat(), value.Items[2].AsFloat(), value.Items[3].AsFloat());
    }

    public static Vector2[] Points2(Doc value) => [.. value.Items.Select(Vector2)];
    public static Vector3[] Points3(Doc value) => [.. value.Items.Select(Vector)];

    private static void Expect(Doc value, int count)
    {
        if (value.Kind != DocKind.Array || value.Items.Count != count)
            throw value.Fault("a list of " + count.ToString(CultureInfo.InvariantCulture) + " numbers is expected here");
    }
}
