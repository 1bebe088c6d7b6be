namespace Engine;

/// <summary>Vectors and lists of points as shapes write them.</summary>
internal static class ShapeValues
{
    public static Vector2 Vector2(Doc value) => new(ValueReader.Floats(value, 2));
    public static Vector3 Vector3(Doc value) => new(ValueReader.Floats(value, 3));
    public static Vector4 Vector4(Doc value) => new(ValueReader.Floats(value, 4));

    /// <summary>One number stands for all three.</summary>
    public static Vector3 Factors(Doc value) => value.Kind == DocKind.Number ? new Vector3(value.AsFloat()) : Vector3(value);

    public static Vector2[] Points2(Doc value) => [.. value.Items.Select(Vector2)];
    public static Vector3[] Points3(Doc value) => [.. value.Items.Select(Vector3)];
}
