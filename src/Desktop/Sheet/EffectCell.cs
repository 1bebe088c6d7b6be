/*
 * Plays a copy of a particle template for a given time, so that the sheet can show that moment.
 * Build sets up light and camera and starts the copy's particle systems; ContentSheet.Draw then
 * runs frames until Seconds is reached.
 */
namespace Desktop;

/// <summary>A moment of an effect, seen as the run's camera sees what happens to the runner.</summary>
internal sealed class EffectCell : SheetCell
{
    private readonly Node template;

    public EffectCell(string name, Node template, float seconds) : base(name + Text($"  {seconds:0.00}"))
    {
        this.template = template;
        Seconds = seconds;
        Width = Height = 390;
    }

    public override void Build(Node root)
    {
        AddLight(root);
        Camera camera = AddCamera(root, Color.Parse("#C9805E"));
        camera.Node.Position = new Vector3(0, 2.6f, -4.4f);
        camera.Node.Rotation = MathX.FromEuler(new Vector3(16, 0, 0));
        Node effect = Place(template, root);
        effect.Active = true;
        List<ParticleSystem> systems = [];
        effect.GetAllBelow(systems);
        foreach (ParticleSystem system in systems) system.Play();
    }
}
