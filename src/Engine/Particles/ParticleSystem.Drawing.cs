/*
 * Turns the living particles into one mesh for the camera that is drawing. Collect refills stream
 * from the first count particles: AddMesh copies Mesh for each when there is one, otherwise Axes
 * and AddPicture make a quad that faces the camera. The corners are already in the world, so the
 * draw item has the identity as its matrix. Measure works out the bounds from the same particles
 * without the stream.
 */
namespace Engine;

public sealed partial class ParticleSystem
{
    private StreamMesh? stream;

    internal override void Collect(DrawList list, Vector3 center)
    {
        if (count == 0 || list.Camera == null) return;
        if (stream == null) stream = new StreamMesh();
        stream.Clear();
        Matrix4x4 view = list.Camera.View, place = InWorld ? Matrix4x4.Identity : Node.ToWorld;
        // The node's scale must count once: with InWorld, Add has already put it into p.Size.
        float scale = InWorld ? 1 : MathF.Abs(Node.WorldScale.X);
        // The first two columns of the view matrix are the camera's right and up in the world.
        Vector3 right = new(view.M11, view.M21, view.M31), up = new(view.M12, view.M22, view.M32);
        for (int i = 0; i < count; i++)
        {
            ref readonly Particle p = ref particles[i];
            // Move drops a particle whose Age reaches Life, so for a Life above 0 share stays
            // below 1 and the column below Columns: 0.6 of 4 columns gives column 2.
            float share = p.Age / p.Life, size = p.Size * scale * (SizeOverLife?.At(share) ?? 1);
            Color32 color = p.Color * Color.Lerp(Color.White, EndTint, TintOverLife?.At(share) ?? share);
            Vector3 position = Vector3.Transform(p.Position, place);
            if (Mesh != null) AddMesh(stream, Mesh, p, position, size, color);
            else
            {
                Vector3 velocity = Vector3.TransformNormal(p.Velocity, place), ray = Vector3.Normalize(position - list.Camera.Node.Position);
                // What comes towards the camera runs outwards in the picture.
                (Vector3 x, Vector3 y) = Axes(p, velocity - ray * Vector3.Dot(velocity, ray), right, up, size);
                AddPicture(stream, position, x, y, color, (int)(share * Columns), p.Row);
            }
        }
        Material material = SharedMaterial != null ? SharedMaterial : DrawnFrame.Current.Defaults.Particles;
        list.Add(new DrawItem { Mesh = stream, Material = material, World = Matrix4x4.Identity }, SortOrder, center);
    }

    private protected override Bounds Measure()
    {
        if (count == 0) return default;
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        float largest = 0;
        for (int i = 0; i < count; i++)
        {
            ref readonly Particle p = ref particles[i];
            min = Vector3.Min(min, p.Position);
            max = Vector3.Max(max, p.Position);
            // One margin serves all particles: Size 1 at speed 10 with a Stretch of 0.1 gives 1 +
            // 1 = 2.
            largest = MathF.Max(largest, p.Size + p.Velocity.Length() * Stretch);
        }
        Bounds box = Bounds.Between(min - new Vector3(largest), max + new Vector3(largest));
        // The bounds are in the node's own space, so positions kept in the world are brought back
        // into it.
        return InWorld ? box.Transformed(Node.ToLocal) : box;
    }

    /// <summary>Half the picture's width and height: turned by its angle, or drawn out along the way that the camera sees.</summary>
    private (Vector3 X, Vector3 Y) Axes(in Particle p, Vector3 velocity, Vector3 right, Vector3 up, float size)
    {
        float half = size / 2, x = Vector3.Dot(velocity, right), y = Vector3.Dot(velocity, up), seen = MathF.Sqrt(x * x + y * y);
        // A particle that hardly moves in the picture has no direction to divide out, so it is
        // turned by its angle instead.
        if (Stretch > 0 && seen > 1e-4f)
        {
            // Straight up at 10 with size 1 and Stretch 0.1, along is up and across is right; the
            // halves are 0.5 and 0.5 + 0.5, a quad 1 wide and 2 high.
            Vector3 along = (right * x + up * y) / seen, across = (right * y - up * x) / seen;
            return (across * half, along * (half + seen * Stretch / 2));
        }
        (float sin, float cos) = MathF.SinCos(p.Angle * MathX.DegToRad);
        return ((right * cos + up * sin) * half, (up * cos - right * sin) * half);
    }

    private void AddPicture(StreamMesh into, Vector3 center, Vector3 x, Vector3 y, Color32 color, int column, int row)
    {
        // Row 0 is at the top, where v is 1. With 4 columns and 2 rows, column 1 of row 1 covers u
        // from 0.25 to 0.5 and v from 0 to 0.5.
        float left = (float)column / Columns, wide = 1f / Columns, top = 1 - (float)row / Rows, high = 1f / Rows;
        int first = into.Add(new StreamVertex { Position = center - x - y, Color = color, Uv = new Vector2(left, top - high) });
        into.Add(new StreamVertex { Position = center - x + y, Color = color, Uv = new Vector2(left, top) });
        into.Add(new StreamVertex { Position = center + x + y, Color = color, Uv = new Vector2(left + wide, top) });
        into.Add(new StreamVertex { Position = center + x - y, Color = color, Uv = new Vector2(left + wide, top - high) });
        into.AddQuad(first);
    }

    private static void AddMesh(StreamMesh into, Mesh mesh, in Particle p, Vector3 center, float size, Color color)
    {
        // The axis must have length 1, which Away sees to in Add.
        Quaternion turn = Quaternion.CreateFromAxisAngle(p.Axis, p.Angle * MathX.DegToRad);
        Vector2[] uv = mesh.Uv();
        // The mesh counts its corners from 0, so its indices are shifted past those already in the
        // stream.
        int first = into.VertexCount;
        for (int i = 0; i < mesh.Positions.Length; i++)
            into.Add(new StreamVertex
            {
                Position = center + Vector3.Transform(mesh.Positions[i] * size, turn),
                Color = mesh.Colors.Length > 0 ? mesh.Colors[i] * color : color,
                Uv = uv.Length > 0 ? uv[i] : default,
            });
        for (int part = 0; part < mesh.SubMeshCount; part++)
        {
            int[] indices = mesh.Indices(part);
            for (int i = 0; i < indices.Length; i += 3)
                into.AddTriangle(first + indices[i], first + indices[i + 1], first + indices[i + 2]);
        }
    }
}
