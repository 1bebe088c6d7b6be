/*
 * Finds what a character's model does differently on a stunt vehicle: clips that replace the usual
 * ones, and triggers for the vehicle's animator. Both look-ups first search the list with IndexOf.
 */
namespace Game;

public sealed partial class CharacterModelAsset
{
    /// <summary>
    /// Null means that the vehicle is not listed; a listed one gives its array, even an empty one.
    /// </summary>
    public Clip[]? GetStuntClipOverrides(StuntVehicleType vehicle)
    {
        int index = IndexOf(vehicle);
        return index < 0 ? null : stuntClipOverrides[index].stuntClipOverrides;
    }

    /// <summary>Empty when the vehicle has nothing of its own to show for this stunt.</summary>
    public string GetStuntTrigger(StuntVehicleType vehicle, int stunt)
    {
        int index = IndexOf(vehicle);
        if (index < 0) return "";
        string[] triggers = stuntClipOverrides[index].stuntTriggers;
        // With two triggers, stunt 1 gives the second, while 2 and −1 both give the empty text,
        // since a negative number becomes a huge uint.
        return (uint)stunt < (uint)triggers.Length ? triggers[stunt] : "";
    }

    /// <summary>
    /// Compares types rather than using them as an index, so the list may be in any order; the
    /// first of duplicates counts.
    /// </summary>
    private int IndexOf(StuntVehicleType vehicle)
    {
        for (int i = 0; i < stuntClipOverrides.Length; i++)
            if (stuntClipOverrides[i].vehicleType == vehicle) return i;
        return -1;
    }
}
