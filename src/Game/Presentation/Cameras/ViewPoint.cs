namespace Game;

/// <summary>Tells the shaders from where the world bends.</summary>
[Order(late: 310)]
public sealed class ViewPoint : Component
{
    internal static readonly int ShaderId = Shader.Id("_ViewPoint");

    protected override void OnLate()
    {
        Vector3 place = Node.Position;
        Shader.SetGlobal(ShaderId, new Vector4(place.X, place.Y, place.Z + 0.01f, 0));
    }
}
