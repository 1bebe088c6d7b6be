namespace Game;

public sealed class BodyPartCollection
{
    public List<Mesh> MeshesList = [];
}
