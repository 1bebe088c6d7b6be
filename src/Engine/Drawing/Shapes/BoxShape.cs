namespace Engine;

internal sealed class BoxShape : Shape
{
    public Vector3 Size = Vector3.One;
    public float Bevel;

    /// <summary>The size of the top, as part of the bottom's.</summary>
    public float Taper = 1;

    public override bool Read(string key, Doc value)
    {
        switch (key)
        {
            case "box": Size = ShapeValues.Vector3(value); break;
            case "bevel": Bevel = value.AsFloat(); break;
            case "taper": Taper = value.AsFloat(); break;
            default: return false;
        }
        return true;
    }

    protected override void Build(Skin skin)
    {
        Vector3 half = Vector3.Abs(Size) / 2;
        float bevel = Math.Clamp(Bevel, 0, MathF.Min(half.X, MathF.Min(half.Y, half.Z)) * 0.99f);
        Vector3 inner = half - new Vector3(bevel);

        // Every corner of the box has a point on each of its three faces; without a bevel they fall together.
        Span<int> around = stackalloc int[4];
        for (int axis = 0; axis < 3; axis++)
        {
            int next = (axis + 1) % 3, last = (axis + 2) % 3;
            for (int side = -1; side <= 1; side += 2)
            {
                around[0] = Corner(axis, axis, side, next, -side, last, -1);
                around[1] = Corner(axis, axis, side, next, side, last, -1);
                around[2] = Corner(axis, axis, side, next, side, last, 1);
                around[3] = Corner(axis, axis, side, next, -side, last, 1);
                skin.Face(around);
            }
            if (bevel == 0) continue;
            for (int a = -1; a <= 1; a += 2)
                for (int b = -1; b <= 1; b += 2)
                {
                    // The edge along this axis, between the faces of the other two.
                    around[0] = Corner(next, axis, -a * b, next, a, last, b);
                    around[1] = Corner(last, axis, -a * b, next, a, last, b);
                    around[2] = Corner(last, axis, a * b, next, a, last, b);
                    around[3] = Corner(next, axis, a * b, next, a, last, b);
                    skin.Face(around);
                }
        }
        if (bevel > 0)
            for (int corner = 0; corner < 8; corner++)
            {
                int x = (corner & 1) * 2 - 1, y = (corner & 2) - 1, z = (corner >> 2) * 2 - 1;
                int first = Corner(0, 0, x, 1, y, 2, z), second = Corner(1, 0, x, 1, y, 2, z), third = Corner(2, 0, x, 1, y, 2, z);
                if (x * y * z > 0) skin.Face(first, second, third);
                else skin.Face(first, third, second);
            }

        // The point of a corner, given by the signs along three axes, that lies on the face across one axis.
        int Corner(int face, int a, int signA, int b, int signB, int c, int signC)
        {
            Vector3 point = default;
            point[a] = signA * (face == a ? half[a] : inner[a]);
            point[b] = signB * (face == b ? half[b] : inner[b]);
            point[c] = signC * (face == c ? half[c] : inner[c]);
            float width = half.Y == 0 ? 1 : MathX.LerpFree(1, Taper, (point.Y + half.Y) / (2 * half.Y));
            return skin.Add(new Vector3(point.X * width, point.Y, point.Z * width));
        }
    }
}
