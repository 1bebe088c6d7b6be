/*
 * Checks that a GlobalValues component passes on what its material sets and leaves other global
 * values alone.
 */
namespace Engine.Tests.Drawing;

public sealed class GlobalValuesTests : DrawingTest
{
    [Fact]
    public void All_shaders_get_what_the_material_sets_and_keep_the_rest()
    {
        int bend = Shader.Id("_Bend"), fog = Shader.Id("_Fog");
        Shader.SetGlobal(fog, 3f);
        Material values = Paint("air", inputs: "uniform float _Bend;\nuniform float _Fog;");
        values.Set(bend, 2f);

        // The node is off while the component is set up, so Values is filled in before activation.
        Node air = new("Air") { Active = false };
        air.Add<GlobalValues>().Values = values;
        air.Active = true;

        // _Fog is declared by the shader but not set in the material, so the earlier 3 stays.
        Assert.Equal(2, Shader.GetGlobal(bend).X);
        Assert.Equal(3, Shader.GetGlobal(fog).X);
    }
}
