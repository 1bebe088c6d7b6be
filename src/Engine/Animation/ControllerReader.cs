/*
 * Builds a Controller from its document, or an OverrideController where the document only swaps
 * clips of another. Parameters and clips are read before the layers, because states refer to them
 * by their index in the two lists. A fault in a parameter or state ends the reading, while a
 * faulty transition is reported and left out. The lists belong to one call of Read.
 */
namespace Engine;

/// <summary>Reads ".controller" files.</summary>
internal sealed class ControllerReader(ContentFile file)
{
    private readonly List<Parameter> parameters = [];
    private readonly List<Clip> clips = [];

    public Controller? Read()
    {
        Doc doc = file.Doc;
        // A variation that only names clips plays them in the other's place, and counts as the same controller.
        if (doc.From is { } from && doc.Fields.All(field => field.Key == "clips" || field.Value.File != doc.File))
            return Override(from, doc);

        MotionContent.CheckKeys(file, doc, "parameters", "clips", "layers");
        foreach ((string name, Doc text) in doc["parameters"]?.Fields ?? []) parameters.Add(ReadParameter(name, text));
        foreach ((string name, Doc path) in doc["clips"]?.Fields ?? [])
        {
            Clip? clip = file.Asset<Clip>(path);
            // A clip that could not be loaded still takes its place, without tracks and with
            // length 0, so the states that name it are not reported as faulty as well.
            clips.Add(clip != null ? clip.Named(name) : new Clip { Name = name });
        }
        ControllerLayer[] layers = [.. (doc["layers"]?.Items ?? []).Select(ReadLayer)];
        return new Controller { Rules = new ControllerRules([.. parameters], [.. clips], layers) };
    }

    private OverrideController? Override(Doc from, Doc doc)
    {
        // Without the base there is nothing to override, so the result is null.
        Controller? inner = file.Asset<Controller>(from);
        if (inner == null) return null;
        OverrideController controller = new(inner);
        List<ClipOverride> overrides = controller.Overrides;
        foreach ((string name, Doc path) in doc["clips"]?.Fields ?? [])
        {
            // The fields also hold entries taken over from the base document; only those written
            // in this file override anything.
            if (path.File != doc.File) continue;
            int at = overrides.FindIndex(pair => pair.BaseClip.Name == name);
            // If the asset cannot be loaded, Override becomes null, which means that the base clip
            // plays.
            if (at >= 0) overrides[at] = overrides[at] with { Override = file.Asset<Clip>(path) };
            else file.Report(path, ContentCodes.Name,
                from.AsText() + " has no clip " + name + NearName.Hint(name, overrides.Select(pair => pair.BaseClip.Name)));
        }
        // Hands the edited list back, so that the controller takes up the changes.
        controller.SetOverrides(overrides);
        return controller;
    }

    /// <summary>A kind and, if need be, the value at the beginning: "int 1", "bool true".</summary>
    private static Parameter ReadParameter(string name, Doc text)
    {
        string[] words = text.AsText().Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // The second word gives the starting value as a number: "trigger" alone gives 0, "bool
        // true" 1, "float 0.5" 0.5. Anything else, such as "int many", gives null and is a fault
        // below.
        float? value = words switch
        {
            [_] or [_, "false"] => 0,
            [_, "true"] => 1,
            [_, var number] when float.TryParse(number, NumberStyles.Float, CultureInfo.InvariantCulture, out float read) => read,
            _ => null,
        };
        if (value is null || !Enum.TryParse(words[0], ignoreCase: true, out ParameterKind kind))
            throw text.Fault("a parameter is \"trigger\", \"bool true\", \"int 1\" or \"float 0.5\"");
        return new Parameter(name, Animator.Id(name), kind, value.Value);
    }

    private ControllerLayer ReadLayer(Doc layer)
    {
        MotionContent.CheckKeys(file, layer, "entry", "states", "go");
        ControllerState[] states = [.. (layer["states"]?.Fields ?? []).Select(state => ReadState(state.Key, state.Value))];
        // The entry falls back to state 0, so there has to be at least one.
        if (states.Length == 0) throw layer.Fault("a layer needs states");
        TransitionReader reader = new(parameters, states);
        List<Transition> transitions = [];
        foreach (Doc text in layer["go"]?.Items ?? [])
        {
            // Caught for each transition, so that one mistake does not hide those in the rest.
            try { transitions.Add(reader.Read(text)); }
            catch (DocException e) { file.Report(e); }
        }
        // False sorts before true, which puts the transitions from any state (From is null) in
        // front. OrderBy is stable, so within both groups the written order stays and decides
        // which is looked at first.
        return new ControllerLayer
        {
            States = states, Entry = layer["entry"] is { } entry ? reader.StateOf(entry.AsText(), entry) : 0,
            Transitions = [.. transitions.OrderBy(transition => transition.From is not null)],
        };
    }

    private ControllerState ReadState(string name, Doc state)
    {
        MotionContent.CheckKeys(file, state, "clip", "speed", "behaviour");
        Doc? clip = state["clip"], speed = state["speed"], behaviour = state["behaviour"];
        // A text as speed names a parameter and a number is a fixed speed. With a parameter, Speed
        // stays 1 and SpeedParameter holds its index; −1 stands for none.
        int byName = speed is { Kind: DocKind.Text } ? parameters.FindIndex(parameter => parameter.Name == speed.AsText()) : -1;
        if (speed is { Kind: DocKind.Text } && byName < 0) throw speed.Fault("there is no parameter " + speed.AsText(), ContentCodes.Name);
        // A state may do without a clip, and −1 marks that; a name that is not in the list is a
        // fault instead.
        int number = clip is null ? -1 : clips.FindIndex(known => known.Name == clip.AsText());
        if (clip is not null && number < 0)
            throw clip.Fault("there is no clip " + clip.AsText() + NearName.Hint(clip.AsText(), clips.Select(known => known.Name)),
                ContentCodes.Name);
        return new ControllerState(name)
        {
            Clip = number, Speed = speed is { Kind: DocKind.Number } ? speed.AsFloat() : 1, SpeedParameter = byName,
            Behaviour = behaviour is null ? null : file.Store.Classes.Get(behaviour, behaviour.AsText(), typeof(StateBehaviour)),
        };
    }
}
