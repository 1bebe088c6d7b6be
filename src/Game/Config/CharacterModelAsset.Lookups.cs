/*
 * Answers which clips and trigger names a stunt vehicle uses; overrides may be null.
 */
namespace Game;

public sealed partial class CharacterModelAsset
{
    public Clip[]? GetStuntClipOverrides(StuntVehicleType vehicle) => NotYet.Answer<Clip[]?>(null);
    public string GetStuntTrigger(StuntVehicleType vehicle, int stunt) => NotYet.Answer("");
}
