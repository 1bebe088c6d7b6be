using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>What the program's own code reads and says. A value in a file for anything else changes nothing.</summary>
internal sealed class CompiledCode(IEnumerable<Assembly> program)
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<short, OpCode> Operations = typeof(OpCodes).GetFields()
        .Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static operation => operation.Value);
    private static readonly ConcurrentDictionary<Assembly, Uses> Known = new();

    private readonly Uses[] uses = [.. program.Select(static assembly => Known.GetOrAdd(assembly, Scan))];

    /// <summary>Whether any code reads a stored member.</summary>
    public bool Reads(StoredMember member) => member.Member switch
    {
        FieldInfo field => Reads(field),
        // A setter of its own may do something with the value, and one of an interface may be read through it.
        PropertyInfo { GetMethod: { IsVirtual: false } get, SetMethod: { } set }
            when set.IsDefined(typeof(CompilerGeneratedAttribute)) => Reads(get),
        _ => true,
    };

    /// <summary>Whether a text in the code is this one.</summary>
    public bool Says(string text) => Array.Exists(uses, known => known.Texts.Contains(text));

    private bool Reads(MemberInfo member) =>
        Array.Exists(uses, known => known.Members.Contains((member.Module, member.MetadataToken)));

    private static Uses Scan(Assembly assembly)
    {
        Uses found = new([], []);
        HashSet<int> seen = [];
        foreach (Type type in assembly.GetTypes())
            foreach (MethodBase method in type.GetMembers(Declared).OfType<MethodBase>())
                if (method.GetMethodBody()?.GetILAsByteArray() is { } code)
                    foreach ((OpCode operation, int token) in Tokens(code))
                    {
                        if (!seen.Add(token)) continue;
                        if (operation == OpCodes.Ldstr)
                        {
                            found.Texts.Add(method.Module.ResolveString(token));
                            continue;
                        }
                        MemberInfo member = method.Module.ResolveMember(token, type.GetGenericArguments(),
                            method.IsGenericMethod ? method.GetGenericArguments() : null)!;
                        found.Members.Add((member.Module, member.MetadataToken));
                    }
        return found;
    }

    /// <summary>The texts of a method, the fields that it reads or takes the address of, and the methods that it calls.</summary>
    private static IEnumerable<(OpCode Operation, int Token)> Tokens(byte[] code)
    {
        for (int at = 0; at < code.Length;)
        {
            short value = code[at++];
            if (value == OpCodes.Prefix1.Value) value = (short)(value << 8 | code[at++]);
            OpCode operation = Operations[value];
            if (operation.OperandType is OperandType.InlineString or OperandType.InlineMethod
                || operation.OperandType == OperandType.InlineField && operation != OpCodes.Stfld && operation != OpCodes.Stsfld)
                yield return (operation, BitConverter.ToInt32(code, at));
            at += operation.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
                _ => 4,
            };
        }
    }

    private sealed record Uses(HashSet<(Module Module, int Token)> Members, HashSet<string> Texts);
}
