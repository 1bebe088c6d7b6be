/*
 * Searches data assets and components by reflection for values of the listed enumerations and asks
 * for the file that each one names. Two local functions call each other: Look goes through the
 * fields of an object and the items of its lists, and Follow either checks a value or sends a
 * nested object back to Look. The path grows on the way, so that an error names the exact field.
 */
using System.Collections;
using System.Reflection;

namespace Game;

/// <summary>Values of some enumerations are the names of files. A missing one is silently left out when the game asks for it.</summary>
public sealed class NamedFilesRule : IContentCheck
{
    /// <summary>
    /// The name of the value goes between folder and ending: Click becomes
    /// "Audio/Effect/Click.wav".
    /// </summary>
    private static readonly Dictionary<Type, (string Folder, string Ending)> Files = new()
    {
        [typeof(SpriteId)] = ("Sprites/", ".png"),
        [typeof(SoundEffectId)] = ("Audio/Effect/", ".wav"),
        [typeof(MusicTrack)] = ("Audio/Music/", ".wav"),
        [typeof(LoopingSound)] = ("Audio/Loop/", ".wav"),
        [typeof(EffectId)] = ("Prefabs/Effects/", ".prefab"),
        [typeof(AccessoryType)] = ("Prefabs/Accessories/", ".prefab"),
        [typeof(StuntVehicleType)] = ("Prefabs/Vehicles/", ".prefab"),
        [typeof(RepairableType)] = ("Prefabs/Repairables/", ".prefab"),
    };

    /// <summary>
    /// CodeNamesRule shares this code; it asks for files that code needs, this rule for those that
    /// data mentions.
    /// </summary>
    public string Code => "C001";

    public void Check(ContentCheck check)
    {
        foreach (DataAsset asset in check.All<DataAsset>()) Look(asset, asset, "");
        foreach (Component component in check.All<Component>()) Look(component, component, "");

        void Look(EngineObject at, object part, string path)
        {
            foreach (FieldInfo field in part.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            {
                // Only public fields are seen; those marked as not stored and those that are null
                // are skipped.
                if (field.IsDefined(typeof(NotStoredAttribute)) || field.GetValue(part) is not { } value) continue;
                if (value is not IList list) Follow(at, value, path + field.Name);
                else for (int i = 0; i < list.Count; i++)
                    if (list[i] is { } item) Follow(at, item, path + field.Name + "[" + Place(field, i) + "]");
            }
        }

        // Goes down only into types of this assembly, and not into engine objects, so a reference
        // from one asset to another is not followed.
        void Follow(EngineObject at, object value, string path)
        {
            Type type = value.GetType();
            if (Files.TryGetValue(type, out (string Folder, string Ending) file))
            {
                // The value 0 names no file.
                if (Convert.ToInt32(value, CultureInfo.InvariantCulture) != 0)
                    check.Needs(this, at, path, file.Folder + value + file.Ending);
            }
            else if (!type.IsEnum && value is not EngineObject && type.Assembly == typeof(NamedFilesRule).Assembly)
                Look(at, value, path + ".");
        }
    }

    /// <summary>The name of an entry where files name them, else its number.</summary>
    private static string Place(FieldInfo list, int index) =>
        list.GetCustomAttribute<IndexedByAttribute>() is { } names
            ? Enum.ToObject(names.Values, index + names.First).ToString()! : index.ToString(CultureInfo.InvariantCulture);
}
