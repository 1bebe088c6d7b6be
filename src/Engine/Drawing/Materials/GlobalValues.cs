namespace Engine;

/// <summary>
/// Hands a material's values to all shaders when it is switched on: bend, fog and the like, for scenes without code of their own.
/// </summary>
public sealed class GlobalValues : Component
{
    public Material? Values;

    private protected override void RunningChanged(bool running)
    {
        if (!running || Values == null) return;
        foreach (ShaderInput input in Values.Shader.Inputs)
            if (Values.Values.TryGet(input.Id, out Vector4 value)) Shader.SetGlobal(input.Id, value);
    }
}
