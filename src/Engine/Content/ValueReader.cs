using System.Reflection;

namespace Engine;

/// <summary>
/// Turns the values of a text into those of stored fields. Constructor values come first, then the text's; what is
/// declared as never null is never null afterwards.
/// </summary>
internal abstract partial class ValueReader
{
    /// <summary>What a text stands for in a field of objects: an asset, a node or a component.</summary>
    protected abstract EngineObject? Reference(Doc value, Type type);

    /// <summary>A data asset that is written where it is used.</summary>
    protected abstract DataAsset Own(Doc value, Type type);

    protected abstract Color Color(Doc value);

    /// <summary>The class has no stored field of that name.</summary>
    protected abstract void Unknown(Doc value, string name, StoredClass of);

    /// <summary>A field has taken its value.</summary>
    protected virtual void Written(Doc value, StoredMember member) { }

    /// <summary>A field cannot take its value; returning goes on with the next one.</summary>
    protected abstract void Refuse(DocException fault);

    /// <summary>Writes the stored fields of an object.</summary>
    public void Fill(object target, Doc values)
    {
        if (values.Kind != DocKind.Object)
            throw values.Fault("an object with the fields of " + target.GetType().Name + " is expected here");
        StoredClass of = StoredClass.Of(target.GetType());
        foreach ((string name, Doc value) in values.Fields)
        {
            if (of.Member(name) is not { } member) Unknown(value, name, of);
            else Write(target, member, value);
        }
        foreach (StoredMember member in Completion.CanLack(of))
            if (values[member.Name] is null) Completion.Of(target, member);
    }

    public object? Read(Doc value, Type type, object? present = null)
    {
        if (Nullable.GetUnderlyingType(type) is { } inner) return value.Kind == DocKind.Null ? null : Read(value, inner, present);
        if (typeof(EngineObject).IsAssignableFrom(type))
            return value.Kind switch
            {
                DocKind.Null => null,
                DocKind.Object when typeof(DataAsset).IsAssignableFrom(type) => Own(value, type),
                _ => Reference(value, type),
            };
        if (value.Kind == DocKind.Null) return Completion.Empty(type);
        if (type.IsEnum) return Enumeration(value, type);
        if (StoredTypes.ElementOf(type) is { } element) return List(value, type, element);
        if (Simple(value, type) is { } simple) return simple;
        object part = present ?? Completion.Empty(type) ?? throw value.Fault(type.Name + " cannot be written in content");
        Fill(part, value);
        return part;
    }

    private void Write(object target, StoredMember member, Doc value)
    {
        try
        {
            if (value.Kind == DocKind.Null)
            {
                if (member.MayBeNull) member.Set(target, null);
                else Completion.Of(target, member);
            }
            else if (value.Kind == DocKind.Object && StoredTypes.ElementOf(member.Type) is { } element
                && member.Member.GetCustomAttribute<IndexedByAttribute>() is { } names)
                member.Set(target, Indexed(value, member.Type, element, names));
            else member.Set(target, Read(value, member.Type, StoredTypes.IsPart(member.Type) ? member.Get(target) : null));
            Written(value, member);
        }
        catch (DocException e) { Refuse(e); }
        catch (Exception e) { Refuse(value.Fault(member.Name + " does not take this: " + e.Message)); }
    }
}
