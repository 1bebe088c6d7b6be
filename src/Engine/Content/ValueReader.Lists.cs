/*
 * Builds arrays and lists, either from a plain list in the text or from an object whose keys name
 * values of an enumeration. Read uses List for the first form, and Write uses Indexed for the
 * second. Both create the result with Make and fill it through Put in ascending order, which Put
 * relies on: it appends to growing lists and ignores the index.
 */
using System.Collections;

namespace Engine;

internal abstract partial class ValueReader
{
    private object List(Doc value, Type type, Type element)
    {
        if (value.Kind != DocKind.Array) throw value.Fault("a list is expected here");
        IList list = Make(type, element, value.Items.Count);
        for (int i = 0; i < value.Items.Count; i++)
        {
            // A refused entry still takes its place as an empty one, or all later entries would
            // move down.
            try { Put(list, i, Read(value.Items[i], element)); }
            catch (DocException e)
            {
                Refuse(e);
                Put(list, i, Completion.Empty(element));
            }
        }
        return list;
    }

    /// <summary>A list whose entries are named by the values of an enumeration; those between them are empty.</summary>
    private object Indexed(Doc value, Type type, Type element, IndexedByAttribute names)
    {
        SortedDictionary<int, Doc> entries = [];
        foreach ((string name, Doc entry) in value.Fields)
        {
            // A number that is no value could ask for a list of any length.
            if (!Enum.TryParse(names.Values, name, out object? number) || !Enum.IsDefined(names.Values, number))
                throw UnknownValue(entry, name, names.Values);
            int index = Convert.ToInt32(number, CultureInfo.InvariantCulture) - names.First;
            if (index < 0) throw entry.Fault(name + " has no place in this list");
            if (!entries.TryAdd(index, entry)) throw entry.Fault(name + " stands here twice");
        }
        // If the entries are objects with a field of the enumeration's type, the first such field
        // receives the key, replacing what the entry itself wrote there.
        StoredMember? key = StoredTypes.IsPart(element)
            ? StoredClass.Of(element).Members.FirstOrDefault(member => member.Type == names.Values) : null;
        // The keys are sorted, so the last is the highest. With First at 1, the values 1 and 4
        // give the indexes 0 and 3, thus four places with two empty ones between; no keys give an
        // empty list.
        int count = entries.Keys.LastOrDefault(-1) + 1;
        IList list = Make(type, element, count);
        for (int i = 0; i < count; i++)
            Put(list, i, entries.TryGetValue(i, out Doc? entry) ? WithKey(Read(entry, element), i) : Completion.Empty(element));
        return list;

        object? WithKey(object? read, int index)
        {
            if (read is not null) key?.Set(read, Enum.ToObject(names.Values, index + names.First));
            return read;
        }
    }

    /// <summary>
    /// For an array the count is its length, for a List only its capacity: it starts without
    /// entries.
    /// </summary>
    private static IList Make(Type type, Type element, int count) =>
        type.IsArray ? Array.CreateInstance(element, count) : (IList)Activator.CreateInstance(type, count)!;

    private static void Put(IList list, int index, object? value)
    {
        if (list.IsFixedSize) list[index] = value;
        else list.Add(value);
    }
}
