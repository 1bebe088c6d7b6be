namespace Game;

/// <summary>Tells the shaders from where the world bends.</summary>
[Order(late: 310)]
public sealed class ViewPoint : Component
{
    internal static readonly int ShaderId = Shader.Id("_ViewPoint");

    private ModelJoint? joint;

    protected override void OnCreate() => joint = Node.Get<ModelJoint>();

    protected override void OnLate()
    {
        // The world bends from where the picture is: on a way far ahead the body is there before it.
        Vector3 place = Node.Position;
        if (joint != null) place.Z += joint.Gap.Z;
        Shader.SetGlobal(ShaderId, new Vector4(place.X, place.Y, place.Z + 0.01f, 0));
    }
}
