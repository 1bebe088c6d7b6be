/*
 * Turns one line of text into a Transition whose states, conditions and triggers are places in the
 * two lists given to the constructor, so both must hold their names before Read and keep their
 * order afterwards. Read cuts the text at the arrow and at the first colon after it, sorts the
 * comma-separated parts into end, blend time and conditions, and faults on a name that is not
 * found.
 */
namespace Engine;

/// <summary>Reads transitions such as "any but Fly, Land -> Jump : Jump, JumpType = 1, 0.06s".</summary>
internal sealed class TransitionReader(List<Parameter> parameters, ControllerState[] states)
{
    /// <summary>
    /// "!=" has to come before "=", which would also be found in "JumpType != 1" and leave
    /// "JumpType !" as the name.
    /// </summary>
    private static readonly (string Sign, Comparison Comparison)[] Signs =
        [("!=", Comparison.Unequal), ("=", Comparison.Equal), ("<", Comparison.Less), (">", Comparison.Greater)];

    public Transition Read(Doc at)
    {
        string text = at.AsText();
        int arrow = text.IndexOf("->", StringComparison.Ordinal);
        if (arrow < 0) throw at.Fault("a transition is written \"from -> to : condition, 0.1s\"");
        int colon = text.IndexOf(':', arrow);
        string from = text[..arrow].Trim(), to = (colon < 0 ? text[(arrow + 2)..] : text[(arrow + 2)..colon]).Trim();

        List<Condition> conditions = [];
        List<int> triggers = [];
        float blend = 0;
        bool atEnd = false;
        foreach (string part in colon < 0 ? [] : Parts(text[(colon + 1)..]))
        {
            // "0.06s" is a blend time because a number stands before the s; "Jumps" goes on as a
            // condition. Of several times the last counts.
            if (part == "end") atEnd = true;
            else if (part[^1] == 's' && Number(part[..^1]) is { } seconds) blend = seconds;
            else conditions.Add(ReadCondition(part, triggers, at));
        }
        bool any = from == "any" || from.StartsWith("any but ", StringComparison.Ordinal);
        return new Transition
        {
            From = any ? null : StateOf(from, at), To = StateOf(to, at), Conditions = [.. conditions], Triggers = [.. triggers],
            Except = any && from.Length > 3 ? [.. Parts(from["any but ".Length..]).Select(name => StateOf(name, at))] : [],
            Blend = blend, AtEnd = atEnd,
        };
    }

    public int StateOf(string name, Doc at)
    {
        int found = Array.FindIndex(states, state => state.Name == name);
        return found >= 0 ? found
            : throw at.Fault("there is no state " + name + NearName.Hint(name, states.Select(state => state.Name)), ContentCodes.Name);
    }

    private Condition ReadCondition(string text, List<int> triggers, Doc at)
    {
        foreach ((string sign, Comparison comparison) in Signs)
        {
            int place = text.IndexOf(sign, StringComparison.Ordinal);
            if (place <= 0) continue;
            double value = Number(text[(place + sign.Length)..]) ?? throw at.Fault("\"" + text + "\" compares with no number");
            return new Condition(ParameterOf(text[..place].Trim(), at, ParameterKind.Int, ParameterKind.Float), comparison, value);
        }
        // Without a sign the parameter is asked as a switch: "Jump" becomes unequal to 0, "!Jump"
        // equal to 0. A trigger takes only the first form, since after "!" both allowed kinds are
        // Bool.
        bool not = text[0] == '!';
        ParameterKind other = not ? ParameterKind.Bool : ParameterKind.Trigger;
        int parameter = ParameterOf(not ? text[1..].Trim() : text, at, ParameterKind.Bool, other);
        // A trigger is listed beside its condition, so that the transition also knows what it uses
        // up.
        if (parameters[parameter].Kind == ParameterKind.Trigger) triggers.Add(parameter);
        return new Condition(parameter, not ? Comparison.Equal : Comparison.Unequal, 0);
    }

    private int ParameterOf(string name, Doc at, ParameterKind kind, ParameterKind other)
    {
        int found = parameters.FindIndex(parameter => parameter.Name == name);
        if (found < 0)
            throw at.Fault("there is no parameter " + name + NearName.Hint(name, parameters.Select(known => known.Name)),
                ContentCodes.Name);
        return parameters[found].Kind == kind || parameters[found].Kind == other ? found
            : throw at.Fault("the parameter " + name + " is a " + parameters[found].Kind + ", which cannot be asked like this");
    }

    /// <summary>
    /// Empty parts are dropped, so Read and ReadCondition may index the first and last character of
    /// a part.
    /// </summary>
    private static string[] Parts(string list) => list.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Null instead of a fault, because Read only tries whether a part is a time.
    /// </summary>
    private static float? Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : null;
}
