namespace Engine;

/// <summary>What a controller and all that override its clips have in common.</summary>
internal sealed class ControllerRules
{
    private readonly int[] ids;
    private readonly HashSet<int> missed = [];

    public ControllerRules(Parameter[] parameters, Clip[] clips, ControllerLayer[] layers)
    {
        Parameters = parameters;
        Clips = clips;
        Layers = layers;
        ids = [.. parameters.Select(parameter => parameter.Id)];
    }

    public Parameter[] Parameters { get; }
    /// <summary>Under the names that code looks them up by.</summary>
    public Clip[] Clips { get; }
    public ControllerLayer[] Layers { get; }

    /// <summary>The parameter's place, or −1, which is logged once.</summary>
    public int IndexOf(int id, Animator asking)
    {
        int at = Array.IndexOf(ids, id);
        if (at < 0 && missed.Add(id))
            Log.Warn(asking.Node.Path + ": the controller " + asking.Controller.Live()?.Name
                + " has no parameter " + NameId.NameOf(id) + ".");
        return at;
    }
}
