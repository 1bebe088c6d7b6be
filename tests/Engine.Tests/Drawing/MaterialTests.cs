/*
 * Checks when renderers share a material and when they get their own, and how a material takes
 * queue and values from its shader. Reading Material gives a renderer its own copy, while
 * SharedMaterial shows what is in use without making one.
 */
namespace Engine.Tests.Drawing;

public sealed class MaterialTests : DrawingTest
{
    private static readonly int Tint = Shader.Id("_Color");

    [Fact]
    public void Writing_a_shared_material_shows_on_all_and_an_own_one_on_its_renderer_alone()
    {
        Material shared = Paint("paint");
        MeshRenderer a = Cube(default, shared), b = Cube(default, shared);

        // The first read makes the copy and puts it in place of the shared one; later reads return
        // the same object.
        Material own = a.Material;
        own.Set(Tint, Color.Black);
        shared.Set(Tint, Color.White);

        Assert.Same(own, a.Material);
        Assert.Same(own, a.SharedMaterial);
        Assert.Same(shared, b.SharedMaterial);
        Assert.Equal(Color.Black.ToVector(), a.SharedMaterial!.Get(Tint));
        Assert.Equal(Color.White.ToVector(), b.SharedMaterial!.Get(Tint));

        // Assigning a material ends the ownership, so the next read makes a third object.
        a.SharedMaterial = shared;
        Assert.NotSame(shared, a.Material);
        Assert.NotSame(own, a.Material);
    }

    [Fact]
    public void A_copied_renderer_shares_what_the_original_had_for_itself()
    {
        MeshRenderer original = Cube(default, Paint("paint"));
        Material own = original.Material;

        MeshRenderer copy = original.Node.Copy().Get<MeshRenderer>()!;

        Assert.Same(own, copy.SharedMaterial);
        // The copied renderer uses the original's own material but does not own it, so reading
        // Material makes another, while the original keeps its own.
        Assert.NotSame(own, copy.Material);
        Assert.Same(own, original.Material);
    }

    [Fact]
    public void A_renderer_without_a_material_has_none_of_its_own()
    {
        MeshRenderer renderer = Cube(default, Paint("paint"));
        renderer.SharedMaterial = null;
        Assert.True(renderer.Material == null);
    }

    [Fact]
    public void A_new_shader_brings_its_queue_which_can_be_written_back()
    {
        Material material = Paint("paint");
        material.Queue = 1500;
        // A change of shader replaces the queue written before, 1500, with the 3000 of alpha
        // blending. Written afterwards, it holds and survives a copy.
        material.Shader = Paint("glass", BlendMode.Alpha).Shader;
        Assert.Equal(3000, material.Queue);
        material.Queue = 1500;
        Assert.Equal(1500, material.Copy().Queue);
    }

    [Fact]
    public void Values_begin_with_what_the_shader_says()
    {
        Material material = Paint("paint", inputs: "uniform vec4 _Color = vec4(1.0, 0.5, 0.25, 1.0);\nuniform float _Fade;");
        Assert.Equal(new Vector4(1, 0.5f, 0.25f, 1), material.Get(Tint));
        Assert.True(material.Has(Shader.Id("_Fade")));
        Assert.False(material.Has(Shader.Id("_Glow")));
    }
}
