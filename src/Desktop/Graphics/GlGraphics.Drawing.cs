/*
 * Turns the items of one camera pass into OpenGL calls. Draw lets Aim bind and clear the target,
 * then calls Forget, so it relies on nothing that was set before the pass. For each item it
 * compares program, material, winding, clip and mesh with the fields and tells the device what
 * differs. Whatever binds a program or mesh in the middle of a pass must clear the matching field,
 * as ProgramOf and MeshOf do, or a needed call is left out.
 */
using Silk.NET.OpenGL;

namespace Desktop;

internal sealed unsafe partial class GlGraphics
{
    private Vector2 pictureSize = new(720, 1280);
    private Rect shown;
    /// <summary>
    /// Numbers the passes, so that a program can tell whether it already holds this pass's camera.
    /// </summary>
    private int passes;

    // What the device was told last; it is told again only what differs.
    private GlProgram? program;
    private Material? material;
    private Texture? picture;
    /// <summary>
    /// The same material can change between two items; its version shows that, where comparing
    /// references would not.
    /// </summary>
    private int materialVersion, globalsVersion;
    private GlMesh? mesh;
    private RenderState? state;
    private bool? mirrored;
    private Rect clip;

    public void Draw(in CameraPass pass, ReadOnlySpan<DrawItem> items)
    {
        Rect area = Aim(pass);
        Matrix4x4 viewProjection = pass.View * pass.Projection;
        ShaderValues globals = DrawnFrame.Current.Globals;
        passes++;
        Forget();
        foreach (ref readonly DrawItem item in items)
        {
            Shader shader = item.Material.Shader;
            GlProgram wanted = ProgramOf(shader);
            if (!ReferenceEquals(wanted, program))
            {
                program = wanted;
                // Uniforms belong to a program, so the new one needs the values even if the
                // material stays the same.
                material = null;
                program.Use(passes, viewProjection, pass.Origin);
                Set(shader.State, pass.IsFlat);
            }
            if (!ReferenceEquals(item.Material, material) || !ReferenceEquals(item.Texture, picture)
                || materialVersion != item.Material.Values.Version || globalsVersion != globals.Version)
            {
                (material, picture) = (item.Material, item.Texture);
                (materialVersion, globalsVersion) = (material.Values.Version, globals.Version);
                program.Apply(material, picture, globals, textures);
            }
            program.SetWorld(item.World);
            // A mirrored world turns the triangles' winding round, and so does InvertCulling; both
            // together cancel out.
            SetFront(IsMirrored(item.World) != pass.InvertCulling);
            SetClip(item.Clip, area, pass);
            GlMesh shape = MeshOf(item.Mesh);
            if (!ReferenceEquals(shape, mesh)) (mesh = shape).Bind();
            (int first, int count) = mesh.Stretch(item);
            // OpenGL wants the start in bytes: index 6 lies at byte 12 with short indices and at
            // byte 24 with long ones.
            int size = mesh.IndexType == DrawElementsType.UnsignedShort ? 2 : 4;
            if (count > 0) gl.DrawElements(PrimitiveType.Triangles, (uint)count, mesh.IndexType, (void*)(first * size));
        }
        // The scaled picture is not finished here, since later passes may still draw into it;
        // ShowScaled does that.
        if (pass.Target != null && pass.Target.OnDevice is GlTarget target) target.Finish();
    }

    /// <summary>Turns to the pass's target and clears it; gives the part that is drawn into, in the target's own pixels.</summary>
    private Rect Aim(in CameraPass pass)
    {
        Rect area = pass.Viewport;
        RenderTexture? into = pass.Target != null ? pass.Target : scaled;
        if (into != null && into.OnDevice is GlTarget target) target.Begin();
        else
        {
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
            area = InWindow(area);
        }
        gl.Viewport((int)area.X, (int)area.Y, (uint)area.Width, (uint)area.Height);
        gl.Enable(EnableCap.ScissorTest);
        // Clearing heeds the scissor rectangle but not the viewport, so this has to come before
        // it.
        Cut(area);
        if (pass.Clear == ClearMode.Nothing) return area;
        // An earlier state may have switched depth writing off, and then the depth would not be
        // cleared.
        gl.DepthMask(true);
        gl.ClearColor(pass.Background.R * pass.Background.A, pass.Background.G * pass.Background.A,
            pass.Background.B * pass.Background.A, pass.Background.A);
        gl.Clear(ClearBufferMask.DepthBufferBit | (pass.Clear == ClearMode.Color ? ClearBufferMask.ColorBufferBit : 0));
        return area;
    }

    /// <summary>
    /// Maps the picture's pixels to the window's. With a picture of 720 by 1280 shown at (100, 0)
    /// in 360 by 640, the scale is 0.5 and the whole picture becomes (100, 0) to (460, 640).
    /// Corners are rounded, not sizes, so neighbours that share an edge still share it afterwards.
    /// </summary>
    private Rect InWindow(Rect r)
    {
        Vector2 scale = shown.Size / pictureSize;
        Vector2 min = Round(shown.Min + r.Min * scale), max = Round(shown.Min + r.Max * scale);
        return Rect.Between(min, max);

        static Vector2 Round(Vector2 v) => new(MathF.Round(v.X), MathF.Round(v.Y));
    }

    /// <summary>
    /// The comparison leaves out flat, which is the same for a whole pass; Forget clears the state
    /// before the next.
    /// </summary>
    private void Set(RenderState wanted, bool flat)
    {
        if (state == wanted) return;
        state = wanted;
        if (wanted.Blend == BlendMode.None) gl.Disable(EnableCap.Blend);
        else
        {
            gl.Enable(EnableCap.Blend);
            // Shaders give colours that are multiplied by their alpha already.
            gl.BlendFunc(wanted.Blend == BlendMode.Multiply ? BlendingFactor.DstColor : BlendingFactor.One, wanted.Blend switch
            {
                BlendMode.Alpha => BlendingFactor.OneMinusSrcAlpha,
                BlendMode.Add => BlendingFactor.One,
                _ => BlendingFactor.Zero,
            });
        }
        if (wanted.Cull == CullMode.Off) gl.Disable(EnableCap.CullFace);
        else
        {
            gl.Enable(EnableCap.CullFace);
            gl.CullFace(wanted.Cull == CullMode.Back ? TriangleFace.Back : TriangleFace.Front);
        }
        // With the test off OpenGL writes no depth either, so the mask below matters only while
        // the test is on.
        if (wanted.ReadsDepth && !flat) gl.Enable(EnableCap.DepthTest);
        else gl.Disable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.DepthMask(wanted.WritesDepth && !flat);
    }

    private void SetFront(bool counterClockwise)
    {
        if (mirrored == counterClockwise) return;
        mirrored = counterClockwise;
        gl.FrontFace(counterClockwise ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
    }

    /// <summary>
    /// A width of 0 or less means no clip. The early return may compare the unconverted rectangle
    /// because area and pass stay the same within one Draw.
    /// </summary>
    private void SetClip(Rect wanted, Rect area, in CameraPass pass)
    {
        if (wanted == clip) return;
        clip = wanted;
        if (wanted.Width <= 0) Cut(area);
        else Cut(area.Cut(pass.Target == null && scaled == null ? InWindow(wanted) : wanted));
    }

    private void Cut(Rect area) => gl.Scissor((int)area.X, (int)area.Y, (uint)area.Width, (uint)area.Height);

    private GlProgram ProgramOf(Shader shader)
    {
        if (shader.OnDevice is GlProgram known) return known;
        GlProgram made = new(gl, shader);
        // The constructor has made the new program current, so the remembered one no longer holds.
        program = null;
        shader.OnDevice = made;
        return made;
    }

    private GlMesh MeshOf(DeviceResource resource)
    {
        if (resource.OnDevice is not GlMesh copy) resource.OnDevice = copy = new GlMesh(gl);
        bool changed = resource is Mesh still ? copy.Update(still) : copy.Update((StreamMesh)resource);
        // Renewing has bound the copy's own vertex array; null makes Draw bind what it needs.
        if (changed) mesh = null;
        return copy;
    }

    private void Forget()
    {
        (program, material, picture, mesh, state, mirrored) = (null, null, null, null, null, null);
        // The empty clip stands for the whole area, which is what Aim has just cut to.
        clip = default;
        textures.Forget();
    }

    /// <summary>
    /// The determinant of the upper 3 by 3 part is negative when an odd number of axes is flipped:
    /// scale (-1, 1, 1) gives -1, while (-1, -1, 1) gives 1 and counts as not mirrored.
    /// </summary>
    private static bool IsMirrored(in Matrix4x4 m) =>
        m.M11 * (m.M22 * m.M33 - m.M23 * m.M32) - m.M12 * (m.M21 * m.M33 - m.M23 * m.M31) + m.M13 * (m.M21 * m.M32 - m.M22 * m.M31) < 0;
}
